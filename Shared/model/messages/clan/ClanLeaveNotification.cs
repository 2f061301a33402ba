/*
 * Announces that someone left the clan, given as a public profile, not a ClanParticipant.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanLeaveNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_LEAVE_NOTIFICATION;

    public PublicProfile Participant { get; set; }
}
