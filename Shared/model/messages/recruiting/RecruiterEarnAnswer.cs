/*
 * Answers RecruiterEarnRequest through the inherited confirmation status, adding one code for
 * having nothing to take.
 */
namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruiterEarnAnswer : ConfirmationMessage
{
    public const sbyte NOTHING_TO_TAKE = 1;

    public override int Type => MessageTypes.RECRUITER_EARN_ANSWER;
    public override int RequestType => MessageTypes.RECRUITER_EARN_REQUEST;
}
