using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatComplaintAnswer : ConfirmationMessage
{
    public override int Type => 1364;

    public CommonChatPost Post { get; set; }
}
