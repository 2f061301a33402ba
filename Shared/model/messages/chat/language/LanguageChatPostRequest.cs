/*
 * Submits text to language chat along with a receiver profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatPostRequest : Message
{
    public LanguageChatPostRequest()
    {
    }

    /// <summary>
    /// Neither argument is checked, so a null receiver or text is stored as it is.
    /// </summary>
    public LanguageChatPostRequest(PublicProfile receiver, string text)
    {
        Receiver = receiver;
        Text = text;
    }

    public override int Type => MessageTypes.LANGUAGE_CHAT_POST_REQUEST;

    public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
}
