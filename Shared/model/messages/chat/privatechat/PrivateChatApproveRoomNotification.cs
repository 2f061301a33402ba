using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatApproveRoomNotification : OutgoingMessage
{
    public override int Type => 1329;

    public bool Approved { get; set; }
    public PublicProfile Profile { get; set; }
}
