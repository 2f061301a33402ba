/*
 * Asks for the BattleVideoMineListAnswer list, narrowed by an integer VideoType.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoMineListRequest : Message
{
    public override int Type => MessageTypes.BATTLE_VIDEO_MINE_LIST_REQUEST;

    public int VideoType { get; set; }
}
