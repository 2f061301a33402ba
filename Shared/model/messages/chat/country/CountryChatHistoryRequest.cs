/*
 * Requests country chat history, using MessageId as the reference post.
 */
namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatHistoryRequest : Message
{
    public override int Type => MessageTypes.COUNTRY_CHAT_HISTORY_REQUEST;

    public long MessageId { get; set; }
}
