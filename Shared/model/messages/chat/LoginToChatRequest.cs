namespace com.stonecrow.vyr.messages.chat;

public partial class LoginToChatRequest : Message
{
    public override int Type => 1301;

    public int LastClanPostId { get; set; }
    public DateTime LastNews { get; set; }
}
