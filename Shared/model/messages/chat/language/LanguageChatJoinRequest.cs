/*
 * Asks to join language chat; the type alone carries the meaning.
 */
namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatJoinRequest : Message
{
    public override int Type => MessageTypes.LANGUAGE_CHAT_JOIN_REQUEST;
}
