/*
 * Asks for the uploaded battle videos and takes no filter.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoUploadedListRequest : Message
{
    public override int Type => 166;
}
