/*
 * Reports a support chat post as read, extending OutgoingMessage where the chat's other requests
 * extend Message.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatReadRequest : OutgoingMessage
{
    /// <summary>
    /// Leaves Post null until the caller sets it.
    /// </summary>
    public SupportChatReadRequest()
    {
    }

    public SupportChatReadRequest(SupportChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.SUPPORT_CHAT_READ_REQUEST;

    public SupportChatPost Post { get; set; }
}
