/*
 * Asks to exclude the given participant; targeting oneself has its own answer code.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanExcludeRequest : Message
{
    public override int Type => MessageTypes.CLAN_EXCLUDE_REQUEST;

    public ClanParticipant Participant { get; set; }
}
