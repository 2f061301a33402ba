using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatComplaintAnswer : ConfirmationMessage
{
    public override int Type => 1462;

    public FractionChatPost Post { get; set; }
}
