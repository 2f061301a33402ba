using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatPostNotification : OutgoingMessage
{
    public override int Type => 1334;

    public PrivateChatPost Post { get; set; }
}
