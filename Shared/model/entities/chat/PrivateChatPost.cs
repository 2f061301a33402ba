/*
 * Adds a read flag and a sender to a chat post. It does not take on ReceiverPost, so the reader
 * must be known from elsewhere.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class PrivateChatPost : ChatPost, SenderPost
{
    public const string SENDER = "sender";
    public const string READ = "read";

    public override int EntityType => EntityTypes.CHAT_PRIVATE_POST;

    public bool Read { get; set; }
    [Text(TextKind.Profile)] public PublicProfile Sender { get; set; }
}
