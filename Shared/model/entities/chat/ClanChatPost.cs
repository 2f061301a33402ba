/*
 * Carries a clan's chat post with both ends as profiles, readable through SenderPost and
 * ReceiverPost without knowing the concrete class.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class ClanChatPost : ChatPost, SenderPost, ReceiverPost
{
    public const string RECEIVER = "receiver";
    public const string SENDER = "sender";

    public ClanChatPost()
    {
    }

    /// <summary>
    /// Receiver comes before sender here, the reverse of CommonChatPost. Both are PublicProfile, so
    /// swapped arguments would still compile.
    /// </summary>
    public ClanChatPost(int id, string text, DateTime date, PublicProfile receiver, PublicProfile sender)
    {
        Id = id;
        Text = text;
        Date = date;
        Receiver = receiver;
        Sender = sender;
    }

    public override int EntityType => EntityTypes.CHAT_CLAN_POST;

    [Text(TextKind.Profile)] public PublicProfile Receiver { get; set; }
    [Text(TextKind.Profile)] public PublicProfile Sender { get; set; }
}
