/*
 * Requests fraction chat history, using MessageId as the reference post.
 */
namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatHistoryRequest : Message
{
    public override int Type => MessageTypes.FRACTION_CHAT_HISTORY_REQUEST;

    public long MessageId { get; set; }
}
