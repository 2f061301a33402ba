/*
 * Asks to join fraction chat; the type alone carries the meaning.
 */
namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatJoinRequest : Message
{
    public override int Type => MessageTypes.FRACTION_CHAT_JOIN_REQUEST;
}
