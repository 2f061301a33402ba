using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatNewRoomNotification : OutgoingMessage
{
    public override int Type => 1326;

    public ChatProfile Profile { get; set; }
}
