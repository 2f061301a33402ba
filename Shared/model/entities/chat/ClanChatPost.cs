namespace com.stonecrow.vyr.entities.chat;

public partial class ClanChatPost : ChatPost
{
    public override int EntityType => 36;

    public PublicProfile Receiver { get; set; }
    public PublicProfile Sender { get; set; }
}
