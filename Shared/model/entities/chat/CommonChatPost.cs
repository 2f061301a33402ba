namespace com.stonecrow.vyr.entities.chat;

public partial class CommonChatPost : ChatPost
{
    public override int EntityType => 16;

    public PublicProfile Receiver { get; set; }
    public PublicProfile Sender { get; set; }
}
