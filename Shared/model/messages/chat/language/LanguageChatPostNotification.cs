/*
 * Announces one language chat post without naming a request it answers.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatPostNotification : OutgoingMessage
{
    public LanguageChatPostNotification()
    {
    }

    /// <summary>
    /// Keeps the reference it is given, so Post is that same object.
    /// </summary>
    public LanguageChatPostNotification(LanguageChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.LANGUAGE_CHAT_POST_NOTIFICATION;

    public LanguageChatPost Post { get; set; }
}
