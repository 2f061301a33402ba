/*
 * Asks for the participants of the given clan, whose id is what the text form shows.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanParticipantsRequest : Message
{
    public override int Type => MessageTypes.CLAN_PARTICIPANTS_REQUEST;

    [Text(TextKind.Id)] public PublicClan Clan { get; set; }
}
