namespace com.stonecrow.vyr.messages.chat.news;

public partial class NewsChatHistoryRequest : Message
{
    public override int Type => 1470;

    public int MessageId { get; set; }
}
