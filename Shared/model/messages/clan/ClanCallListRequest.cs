/*
 * Asks for the clan's incoming calls; it has no paging or filter fields.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallListRequest : Message
{
    public override int Type => MessageTypes.CLAN_CALL_LIST_REQUEST;
}
