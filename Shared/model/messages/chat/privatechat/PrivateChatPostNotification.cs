/*
 * Announces one private chat post without naming a request it answers.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatPostNotification : OutgoingMessage
{
    public PrivateChatPostNotification()
    {
    }

    /// <summary>
    /// Keeps the reference it is given, so Post is that same object.
    /// </summary>
    public PrivateChatPostNotification(PrivateChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.PRIVATE_CHAT_POST_NOTIFICATION;

    public PrivateChatPost Post { get; set; }
}
