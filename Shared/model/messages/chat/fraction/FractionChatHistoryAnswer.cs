using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatHistoryAnswer : ConfirmationMessage
{
    public override int Type => 1460;

    public bool Finished { get; set; }
    public List<FractionChatPost> Posts { get; set; }
}
