using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatComplaintRequest : Message
{
    public override int Type => 1491;

    public LanguageChatPost Post { get; set; }
}
