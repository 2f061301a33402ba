/*
 * Ties a common post to a country. The filling constructor sets the inherited properties itself,
 * because it runs the parameterless base constructor.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class CountryChatPost : CommonChatPost
{
    public CountryChatPost()
    {
    }

    public CountryChatPost(string text, DateTime date, PublicProfile sender, PublicProfile receiver, Country country)
    {
        Text = text;
        Date = date;
        Sender = sender;
        Receiver = receiver;
        Country = country;
    }

    public Country Country { get; set; }
}
