using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatPostAnswer : ConfirmationMessage
{
    public override int Type => 1454;

    public FractionChatPost Post { get; set; }
}
