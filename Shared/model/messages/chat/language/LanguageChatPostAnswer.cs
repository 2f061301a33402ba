using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatPostAnswer : ConfirmationMessage
{
    public override int Type => 1484;

    public LanguageChatPost Post { get; set; }
}
