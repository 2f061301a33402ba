namespace com.stonecrow.vyr.entities.chat;

public partial class SupportChatPost : ChatPost
{
    public override int EntityType => 35;

    public bool FromSupport { get; set; }
    public bool Read { get; set; }
    public bool Special { get; set; }
}
