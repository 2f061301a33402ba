using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatIgnoreAnswer : ConfirmationMessage
{
    public override int Type => 1487;

    public PublicProfile Profile { get; set; }
}
