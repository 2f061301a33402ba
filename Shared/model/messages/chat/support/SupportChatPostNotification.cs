/*
 * Announces a support chat post without being tied to a request type.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatPostNotification : OutgoingMessage
{
    /// <summary>
    /// Kept explicit because the constructor below suppresses the implicit one; Post then starts
    /// null.
    /// </summary>
    public SupportChatPostNotification()
    {
    }

    public SupportChatPostNotification(SupportChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.SUPPORT_CHAT_POST_NOTIFICATION;

    public SupportChatPost Post { get; set; }
}
