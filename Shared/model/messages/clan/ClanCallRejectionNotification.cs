/*
 * Announces that a clan turned down a call, naming the clan but giving no reason.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallRejectionNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_CALL_REJECTION_NOTIFICATION;

    [Text(TextKind.Id)] public PublicClan Clan { get; set; }
}
