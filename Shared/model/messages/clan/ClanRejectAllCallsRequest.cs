/*
 * Asks to reject all clan calls at once, so none are named.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRejectAllCallsRequest : Message
{
    public override int Type => MessageTypes.CLAN_REJECT_ALL_CALLS_REQUEST;
}
