/*
 * Ties a common post to a language, given as an int and not as an object, so an unset language
 * reads 0.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class LanguageChatPost : CommonChatPost
{
    public LanguageChatPost()
    {
    }

    public LanguageChatPost(string text, DateTime date, PublicProfile sender, PublicProfile receiver, int language)
    {
        Text = text;
        Date = date;
        Sender = sender;
        Receiver = receiver;
        Language = language;
    }

    public int Language { get; set; }
}
