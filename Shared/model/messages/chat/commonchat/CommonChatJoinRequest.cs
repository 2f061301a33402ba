/*
 * Asks to join common chat; the type alone carries the meaning.
 */
namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatJoinRequest : Message
{
    public override int Type => MessageTypes.COMMON_CHAT_JOIN_REQUEST;
}
