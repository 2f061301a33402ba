namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatHistoryRequest : Message
{
    public override int Type => 1459;

    public long MessageId { get; set; }
}
