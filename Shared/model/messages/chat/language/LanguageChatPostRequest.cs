using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatPostRequest : Message
{
    public override int Type => 1483;

    public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
}
