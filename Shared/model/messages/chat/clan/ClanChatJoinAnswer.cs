using com.stonecrow.vyr.entities.chat;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatJoinAnswer : ConfirmationMessage
{
    public override int Type => 1406;

    public bool Finished { get; set; }
    public List<ClanParticipant> Participants { get; set; }
    public List<ClanChatPost> Posts { get; set; }
}
