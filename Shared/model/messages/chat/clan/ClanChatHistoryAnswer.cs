using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatHistoryAnswer : OutgoingMessage
{
    public override int Type => 1404;

    public bool Finished { get; set; }
    public List<ClanChatPost> Posts { get; set; }
}
