/*
 * Requests common chat history, using MessageId as the reference post.
 */
namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatHistoryRequest : Message
{
    public override int Type => MessageTypes.COMMON_CHAT_HISTORY_REQUEST;

    public long MessageId { get; set; }
}
