/*
 * Asks for clan figures without naming a clan, unlike ClanInfoRequest.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanGetRequest : Message
{
    public override int Type => MessageTypes.CLAN_GET_REQUEST;
}
