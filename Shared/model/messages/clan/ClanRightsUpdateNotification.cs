/*
 * Announces updated clan rights to recipients that sent no request of their own.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRightsUpdateNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_RIGHTS_UPDATE_NOTIFICATION;

    public ClanRights Rights { get; set; }
}
