/*
 * Keeps a post with both friends as plain int ids, not profiles, and stands outside the ChatPost
 * hierarchy.
 */
namespace com.stonecrow.vyr.entities.chat;

/// <summary>A post between friends that the client keeps for itself.</summary>
public class FriendChatPost
{
    public FriendChatPost()
    {
    }

    /// <summary>
    /// Stamps the post with the local clock at creation, and leaves Id at 0 and Readed false.
    /// </summary>
    public FriendChatPost(int sender, int receiver, string text)
    {
        Sender = sender;
        Receiver = receiver;
        Text = text;
        Date = DateTime.Now;
    }

    public int Id { get; set; }
    public int Sender { get; set; }
    public int Receiver { get; set; }
    public string Text { get; set; }
    public DateTime Date { get; set; }
    public bool Readed { get; set; }
}
