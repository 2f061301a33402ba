using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanParticipantsRequest : Message
{
    public override int Type => 2039;

    public PublicClan Clan { get; set; }
}
