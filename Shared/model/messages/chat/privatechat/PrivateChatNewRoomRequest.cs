using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatNewRoomRequest : Message
{
    public override int Type => 1324;

    public PublicProfile To { get; set; }
    public int ToId { get; set; }
}
