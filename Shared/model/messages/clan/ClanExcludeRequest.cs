using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanExcludeRequest : Message
{
    public override int Type => 2012;

    public ClanParticipant Participant { get; set; }
}
