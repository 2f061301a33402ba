using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatPostNotification : OutgoingMessage
{
    public override int Type => 1388;

    public SupportChatPost Post { get; set; }
}
