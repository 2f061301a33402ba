/*
 * Confirms a common chat leave request, adding no fields to its base.
 */
namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatLeaveAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.COMMON_CHAT_LEAVE_ANSWER;
    public override int RequestType => MessageTypes.COMMON_CHAT_LEAVE_REQUEST;
}
