using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatHistoryAnswer : ConfirmationMessage
{
    public override int Type => 1490;

    public bool Finished { get; set; }
    public List<LanguageChatPost> Posts { get; set; }
}
