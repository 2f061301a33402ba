using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatUnreadCountNotification : OutgoingMessage
{
    public override int Type => 1337;

    public ChatProfile ChatProfile { get; set; }
}
