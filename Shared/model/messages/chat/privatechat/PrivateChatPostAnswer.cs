using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatPostAnswer : ConfirmationMessage
{
    public override int Type => 1333;

    public PrivateChatPost Post { get; set; }
}
