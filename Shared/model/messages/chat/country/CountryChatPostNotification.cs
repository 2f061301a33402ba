/*
 * Announces one country chat post without naming a request it answers.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatPostNotification : OutgoingMessage
{
    public CountryChatPostNotification()
    {
    }

    /// <summary>
    /// Keeps the reference it is given, so Post is that same object.
    /// </summary>
    public CountryChatPostNotification(CountryChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.COUNTRY_CHAT_POST_NOTIFICATION;

    public CountryChatPost Post { get; set; }
}
