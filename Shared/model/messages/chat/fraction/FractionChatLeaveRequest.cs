/*
 * Asks to leave fraction chat; the type alone carries the meaning.
 */
namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatLeaveRequest : Message
{
    public override int Type => MessageTypes.FRACTION_CHAT_LEAVE_REQUEST;
}
