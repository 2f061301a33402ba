/*
 * Answers DailyStreakRequest; its codes 3 and 4 have the same meaning as in DailyRewardAnswer.
 */
namespace com.stonecrow.vyr.messages.daily;

public partial class DailyStreakAnswer : ConfirmationMessage
{
    public const sbyte STATUS_DAILY_IN_PROGRESS = 3;
    public const sbyte STATUS_REWARD_TAKEN_ALREADY = 4;

    public override int Type => MessageTypes.DAILY_STREAK_ANSWER;
    public override int RequestType => MessageTypes.DAILY_STREAK_REQUEST;
}
