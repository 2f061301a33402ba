/*
 * Asks for one page of clan battles, chosen by page number.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanBattleListRequest : Message
{
    public override int Type => MessageTypes.CLAN_BATTLE_LIST_REQUEST;

    public int Page { get; set; }
}
