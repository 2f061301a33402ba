/*
 * Announces a deputy appointment as a clan history entry rather than a bare profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanAddDeputyNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_ADD_DEPUTY_NOTIFICATION;

    public ClanHistory History { get; set; }
}
