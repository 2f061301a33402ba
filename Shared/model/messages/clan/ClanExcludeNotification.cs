/*
 * Announces an exclusion from a clan, naming the clan but not who excluded the member.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanExcludeNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_EXCLUDE_NOTIFICATION;

    [Text(TextKind.Id)] public PublicClan Clan { get; set; }
}
