/*
 * Asks to leave the support chat; the type alone carries the request.
 */
namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatLeaveRequest : Message
{
    public override int Type => MessageTypes.SUPPORT_CHAT_LEAVE_REQUEST;
}
