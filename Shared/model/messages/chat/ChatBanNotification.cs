namespace com.stonecrow.vyr.messages.chat;

public partial class ChatBanNotification : OutgoingMessage
{
    public override int Type => 1303;

    public int Message { get; set; }
    public int Seconds { get; set; }
}
