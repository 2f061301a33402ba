namespace com.stonecrow.vyr.messages.chat;

[TextFields]
public partial class LoginToChatRequest : Message
{
    public override int Type => MessageTypes.CHAT_LOGIN_REQUEST;

    public DateTime LastNews { get; set; }
    public int LastClanPostId { get; set; }
}
