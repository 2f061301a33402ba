namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatHistoryRequest : Message
{
    public override int Type => 1429;

    public long MessageId { get; set; }
}
