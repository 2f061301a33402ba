using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatIgnoreRequest : Message
{
    public override int Type => 1486;

    public PublicProfile Participant { get; set; }
}
