using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatPostAnswer : ConfirmationMessage
{
    public override int Type => 1387;

    public SupportChatPost Post { get; set; }
}
