using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatPostNotification : OutgoingMessage
{
    public override int Type => 1359;

    public CommonChatPost Post { get; set; }
}
