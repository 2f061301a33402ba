using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatJoinAnswer : ConfirmationMessage
{
    public override int Type => 1451;

    public List<int> BannedIdentifiers { get; set; }
    public bool Finished { get; set; }
    public List<FractionChatPost> Posts { get; set; }
}
