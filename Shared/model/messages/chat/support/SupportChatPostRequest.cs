/*
 * Submits text for the support chat; SupportChatPostAnswer names this type as its request.
 */
namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatPostRequest : Message
{
    public override int Type => MessageTypes.SUPPORT_CHAT_POST_REQUEST;

    public string Text { get; set; }
}
