/*
 * Asks for support chat history, using a message id as the reference point.
 */
namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatHistoryRequest : Message
{
    public override int Type => MessageTypes.SUPPORT_CHAT_HISTORY_REQUEST;

    public long MessageId { get; set; }
}
