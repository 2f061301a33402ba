/*
 * Announces one fraction chat post without naming a request it answers.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatPostNotification : OutgoingMessage
{
    public FractionChatPostNotification()
    {
    }

    /// <summary>
    /// Keeps the reference it is given, so Post is that same object.
    /// </summary>
    public FractionChatPostNotification(FractionChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.FRACTION_CHAT_POST_NOTIFICATION;

    public FractionChatPost Post { get; set; }
}
