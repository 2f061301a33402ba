namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatHistoryRequest : Message
{
    public override int Type => 1489;

    public long MessageId { get; set; }
}
