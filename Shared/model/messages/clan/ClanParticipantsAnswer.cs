using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanParticipantsAnswer : ConfirmationMessage
{
    public override int Type => 2040;

    public PublicClan Clan { get; set; }
    public List<ClanParticipant> Participants { get; set; }
}
