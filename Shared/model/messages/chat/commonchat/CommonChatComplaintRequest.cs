using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatComplaintRequest : Message
{
    public override int Type => 1363;

    public CommonChatPost Post { get; set; }
}
