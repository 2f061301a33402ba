/*
 * Asks to remove the deputy; no profile is needed to identify them.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRemoveDeputyRequest : Message
{
    public override int Type => MessageTypes.CLAN_REMOVE_DEPUTY_REQUEST;
}
