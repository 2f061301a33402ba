using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatJoinRequest : Message
{
    public override int Type => 1320;

    public PublicProfile To { get; set; }
}
