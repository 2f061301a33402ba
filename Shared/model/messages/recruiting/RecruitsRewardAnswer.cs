/*
 * Answers RecruitsRewardRequest using only the inherited confirmation fields, declaring no codes
 * itself.
 */
namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitsRewardAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.RECRUITS_REWARD_ANSWER;
    public override int RequestType => MessageTypes.RECRUITS_REWARD_REQUEST;
}
