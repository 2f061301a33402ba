using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatJoinAnswer : ConfirmationMessage
{
    public override int Type => 1481;

    public List<int> BannedIdentifiers { get; set; }
    public bool Finished { get; set; }
    public List<LanguageChatPost> Posts { get; set; }
}
