namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatPostRequest : Message
{
    public override int Type => 1332;

    public string Text { get; set; }
}
