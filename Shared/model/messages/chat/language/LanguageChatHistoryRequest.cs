/*
 * Requests language chat history, using MessageId as the reference post.
 */
namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatHistoryRequest : Message
{
    public override int Type => MessageTypes.LANGUAGE_CHAT_HISTORY_REQUEST;

    public long MessageId { get; set; }
}
