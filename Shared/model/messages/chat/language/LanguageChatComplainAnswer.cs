using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatComplainAnswer : OutgoingMessage
{
    public override int Type => 1492;

    public LanguageChatPost Post { get; set; }
}
