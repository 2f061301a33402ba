/*
 * Answers RecruitingUpdateRequest with a single flag, which reads false until the sender sets it.
 */
namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitingUpdateAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.RECRUITING_UPDATE_ANSWER;
    public override int RequestType => MessageTypes.RECRUITING_UPDATE_REQUEST;

    public bool RewardAvailable { get; set; }
}
