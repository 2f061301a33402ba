/*
 * Asks for the clan's history; it has no paging or filter fields.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanHistoryRequest : Message
{
    public override int Type => MessageTypes.CLAN_HISTORY_REQUEST;
}
