/*
 * Answers DailyRewardRequest with a daily or a refusal code.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyRewardAnswer : ConfirmationMessage
{
    public const sbyte STATUS_DAILY_DOES_NOT_EXIST = 2;
    /// <summary>
    /// Here 3 means still in progress; in DailyReplaceAnswer 3 means already complete.
    /// </summary>
    public const sbyte STATUS_DAILY_IN_PROGRESS = 3;
    public const sbyte STATUS_REWARD_TAKEN_ALREADY = 4;

    public override int Type => MessageTypes.DAILY_REWARD_ANSWER;
    public override int RequestType => MessageTypes.DAILY_REWARD_REQUEST;

    public Daily Daily { get; set; }
}
