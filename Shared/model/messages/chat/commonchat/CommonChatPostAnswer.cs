using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatPostAnswer : ConfirmationMessage
{
    public override int Type => 1358;

    public CommonChatPost Post { get; set; }
}
