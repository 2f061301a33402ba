using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatApproveRoomAnswer : ConfirmationMessage
{
    public override int Type => 1328;

    public PublicProfile Profile { get; set; }
}
