using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.news;

public partial class NewsChatHistoryAnswer : OutgoingMessage
{
    public override int Type => 1471;

    public bool Finished { get; set; }
    public List<NewsChatPost> Posts { get; set; }
}
