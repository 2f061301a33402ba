/*
 * Asks to leave common chat; the type alone carries the meaning.
 */
namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatLeaveRequest : Message
{
    public override int Type => MessageTypes.COMMON_CHAT_LEAVE_REQUEST;
}
