/*
 * Asks to leave private chat; no room or participant is named.
 */
namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatLeaveRequest : Message
{
    public override int Type => MessageTypes.PRIVATE_CHAT_LEAVE_REQUEST;
}
