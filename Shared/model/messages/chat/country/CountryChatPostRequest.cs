/*
 * Submits text to country chat along with a receiver profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatPostRequest : Message
{
    public CountryChatPostRequest()
    {
    }

    /// <summary>
    /// Neither argument is checked, so a null receiver or text is stored as it is.
    /// </summary>
    public CountryChatPostRequest(PublicProfile receiver, string text)
    {
        Receiver = receiver;
        Text = text;
    }

    public override int Type => MessageTypes.COUNTRY_CHAT_POST_REQUEST;

    public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
}
