/*
 * Announces a leadership change as a clan history entry rather than a bare profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeLeaderNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_CHANGE_LEADER_NOTIFICATION;

    public ClanHistory History { get; set; }
}
