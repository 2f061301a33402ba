/*
 * Answers DegradeAllRequest with the inherited confirmation fields and nothing of its own.
 */
namespace com.stonecrow.vyr.messages;

public partial class DegradeAllAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.DEGRADE_ALL_ANSWER;
    public override int RequestType => MessageTypes.DEGRADE_ALL_REQUEST;
}
