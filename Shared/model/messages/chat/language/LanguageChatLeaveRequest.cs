/*
 * Asks to leave language chat; the type alone carries the meaning.
 */
namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatLeaveRequest : Message
{
    public override int Type => MessageTypes.LANGUAGE_CHAT_LEAVE_REQUEST;
}
