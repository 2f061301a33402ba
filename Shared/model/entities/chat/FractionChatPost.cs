/*
 * Ties a common post to a fraction. The inherited properties are assigned here one by one, so a
 * new base property must be added here too.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class FractionChatPost : CommonChatPost
{
    public FractionChatPost()
    {
    }

    public FractionChatPost(string text, DateTime date, PublicProfile sender, PublicProfile receiver, Fraction fraction)
    {
        Text = text;
        Date = date;
        Sender = sender;
        Receiver = receiver;
        Fraction = fraction;
    }

    public Fraction Fraction { get; set; }
}
