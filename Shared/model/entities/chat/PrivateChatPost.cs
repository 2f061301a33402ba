namespace com.stonecrow.vyr.entities.chat;

public partial class PrivateChatPost : ChatPost
{
    public override int EntityType => 33;

    public bool Read { get; set; }
    public PublicProfile Sender { get; set; }
}
