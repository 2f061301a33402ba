/*
 * Holds a post with a sender and a receiver, and serves as the base of the country, fraction and
 * language posts, which each add one property.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class CommonChatPost : ChatPost, SenderPost, ReceiverPost
{
    public const string RECEIVER = "receiver";
    public const string SENDER = "sender";

    public CommonChatPost()
    {
    }

    /// <summary>
    /// Leaves Sender and Receiver null, which SenderPost defines as a post of the server itself.
    /// </summary>
    public CommonChatPost(string text, DateTime date)
    {
        Text = text;
        Date = date;
    }

    /// <summary>
    /// Sender comes first here, while ClanChatPost takes the receiver first.
    /// </summary>
    public CommonChatPost(string text, DateTime date, PublicProfile sender, PublicProfile receiver)
    {
        Text = text;
        Date = date;
        Sender = sender;
        Receiver = receiver;
    }

    public override int EntityType => EntityTypes.CHAT_POST_TYPE;

    [Text(TextKind.Profile)] public PublicProfile Receiver { get; set; }
    [Text(TextKind.Profile)] public PublicProfile Sender { get; set; }
}
