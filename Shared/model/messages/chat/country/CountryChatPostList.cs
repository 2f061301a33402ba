using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatPostList : OutgoingMessage
{
    public override int Type => 1428;

    public List<CountryChatPost> Posts { get; set; }
}
