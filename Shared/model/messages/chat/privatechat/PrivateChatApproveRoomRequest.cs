using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatApproveRoomRequest : Message
{
    public override int Type => 1327;

    public bool Approved { get; set; }
    public PublicProfile Profile { get; set; }
}
