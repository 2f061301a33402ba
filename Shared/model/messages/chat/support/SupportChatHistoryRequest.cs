namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatHistoryRequest : Message
{
    public override int Type => 1384;

    public long MessageId { get; set; }
}
