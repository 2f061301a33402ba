namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatUnreadCountNotification : OutgoingMessage
{
    public override int Type => 1391;

    public int Count { get; set; }
}
