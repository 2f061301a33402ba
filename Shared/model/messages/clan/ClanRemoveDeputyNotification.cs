/*
 * Announces a deputy's removal as a clan history entry rather than a bare profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRemoveDeputyNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_REMOVE_DEPUTY_NOTIFICATION;

    public ClanHistory History { get; set; }
}
