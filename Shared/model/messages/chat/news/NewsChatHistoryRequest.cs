/*
 * Requests news history by an int MessageId, where other channels use long.
 */
namespace com.stonecrow.vyr.messages.chat.news;

public partial class NewsChatHistoryRequest : Message
{
    public override int Type => MessageTypes.NEWS_CHAT_HISTORY_REQUEST;

    public int MessageId { get; set; }
}
