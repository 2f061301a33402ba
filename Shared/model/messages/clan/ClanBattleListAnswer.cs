/*
 * Returns one page of clan battle results, along with the page number.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanBattleListAnswer : ConfirmationMessage
{
    /// <summary>
    /// Tells a missing page apart from a page whose list is empty.
    /// </summary>
    public const sbyte STATUS_PAGE_NOT_FOUND = 1;

    public override int Type => MessageTypes.CLAN_BATTLE_LIST_ANSWER;
    public override int RequestType => MessageTypes.CLAN_BATTLE_LIST_REQUEST;

    [Text(TextKind.Size)] public List<PublicBattleResults> Battles { get; set; }
    public int Page { get; set; }
}
