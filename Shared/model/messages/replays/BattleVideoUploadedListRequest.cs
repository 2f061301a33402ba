/*
 * Asks for the list BattleVideoUploadedListAnswer returns; declares no fields.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoUploadedListRequest : Message
{
    public override int Type => MessageTypes.BATTLE_VIDEO_UPLOADED_LIST_REQUEST;
}
