namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatHistoryRequest : Message
{
    public override int Type => 1354;

    public long MessageId { get; set; }
}
