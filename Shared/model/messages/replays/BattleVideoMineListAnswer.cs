/*
 * Answers BattleVideoMineListRequest with video records and a VideoType, the field the request
 * also carries.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoMineListAnswer : ConfirmationMessage
{
    public BattleVideoMineListAnswer()
    {
    }

    /// <summary>
    /// Sets the list only; VideoType stays 0 unless the caller assigns it.
    /// </summary>
    public BattleVideoMineListAnswer(List<BattleVideoInfo> battles)
    {
        Battles = battles;
    }

    public override int Type => MessageTypes.BATTLE_VIDEO_MINE_LIST_ANSWER;
    public override int RequestType => MessageTypes.BATTLE_VIDEO_MINE_LIST_REQUEST;

    public List<BattleVideoInfo> Battles { get; set; }
    [Text(TextKind.Hidden)] public int VideoType { get; set; }
}
