using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatJoinAnswer : ConfirmationMessage
{
    public override int Type => 1351;

    public List<int> BannedIdentifiers { get; set; }
    public bool Finished { get; set; }
    public List<CommonChatPost> Posts { get; set; }
}
