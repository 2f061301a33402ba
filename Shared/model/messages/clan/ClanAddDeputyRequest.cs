/*
 * Asks for the given profile to become clan deputy; ClanAddDeputyAnswer is paired with it.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanAddDeputyRequest : Message
{
    public override int Type => MessageTypes.CLAN_ADD_DEPUTY_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
}
