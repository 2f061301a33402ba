using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatPostNotification : OutgoingMessage
{
    public override int Type => 1485;

    public LanguageChatPost Post { get; set; }
}
