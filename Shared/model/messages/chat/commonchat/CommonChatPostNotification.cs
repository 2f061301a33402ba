/*
 * Announces one common chat post without naming a request it answers.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatPostNotification : OutgoingMessage
{
    public CommonChatPostNotification()
    {
    }

    /// <summary>
    /// Keeps the reference it is given, so Post is that same object.
    /// </summary>
    public CommonChatPostNotification(CommonChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.COMMON_CHAT_POST_NOTIFICATION;

    public CommonChatPost Post { get; set; }
}
