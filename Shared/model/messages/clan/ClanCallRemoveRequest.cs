/*
 * Asks to remove the call made to the given clan.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallRemoveRequest : Message
{
    public override int Type => MessageTypes.CLAN_CALL_REMOVE_REQUEST;

    [Text(TextKind.Id)] public PublicClan Clan { get; set; }
}
