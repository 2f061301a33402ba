/*
 * Answers BattleVideoUploadedListRequest with a list of video records.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoUploadedListAnswer : ConfirmationMessage
{
    public BattleVideoUploadedListAnswer()
    {
    }

    /// <summary>
    /// Stores the reference, so the caller should not alter the list while the message is in use.
    /// </summary>
    public BattleVideoUploadedListAnswer(List<BattleVideoInfo> battles)
    {
        Battles = battles;
    }

    public override int Type => MessageTypes.BATTLE_VIDEO_UPLOADED_LIST_ANSWER;
    public override int RequestType => MessageTypes.BATTLE_VIDEO_UPLOADED_LIST_REQUEST;

    public List<BattleVideoInfo> Battles { get; set; }
}
