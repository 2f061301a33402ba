using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallConfirmationAnswer : ConfirmationMessage
{
    public override int Type => 2007;

    public sbyte DecisionStatus { get; set; }
    public ClanParticipant Participant { get; set; }
    public PublicProfile Profile { get; set; }
}
