namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatPostRequest : Message
{
    public override int Type => 1386;

    public string Text { get; set; }
}
