/*
 * Stores which text to show and the values to fill it with. Str takes one of the STR_ numbers, and
 * the profile, clan, int and string slots are shared by all texts. Nothing here checks that the
 * filled slots suit the chosen text.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

/// <summary>An entry of a clan's history: a localized text with its arguments.</summary>
public partial class ClanHistory : Entity
{
    /// <summary>
    /// The numbers run from 1513 to 2156 with gaps and are not listed in order, so compare with
    /// single constants and not with a range.
    /// </summary>
    public const int STR_EXCLUDE = 1552;
    public const int STR_TOURN_PRIZE = 1693;
    public const int STR_LEAVE = 1513;
    public const int STR_PARTICIPANT_TOURN_PLACE = 1608;
    public const int STR_ENTER = 1548;
    public const int STR_PARTICIPANT_SKIRMISH_PLACE = 1694;
    public const int STR_DEPUTY_ADD = 1549;
    /// <summary>
    /// Donation bonuses 2151 to 2153 and purchases 2154 to 2156 both go credits, gold, tokens, so a
    /// purchase is its bonus plus 3.
    /// </summary>
    public const int STR_DONATE_BONUS_CREDITS = 2151;
    public const int STR_DEPUTY_REMOVE = 1550;
    public const int STR_DONATE_BONUS_GOLD = 2152;
    public const int STR_CHANGE_LEADER = 1551;
    public const int STR_DONATE_BONUS_TOKENS = 2153;
    public const int STR_CHANGE_NAME = 1605;
    public const int STR_PURCHASE_CREDITS = 2154;
    public const int STR_WW_TURN = 1606;
    public const int STR_PURCHASE_GOLD = 2155;
    public const int STR_TOURN_PLACE = 1607;
    public const int STR_PURCHASE_TOKENS = 2156;
    public const int STR_CHANGE_CLAN_NAME = 1626;
    public const int STR_RESOURCES_SPREAD = 2137;
    public const int STR_CHANGE_CLAN_EMBLEM = 1627;
    public const int STR_PURCHASE_ANONYMOUS = 2139;

    public override int EntityType => EntityTypes.CLAN_HISTORY;

    public int Str { get; set; }
    public DateTime Dt { get; set; }
    public PublicProfile ProfileObj { get; set; }
    public PublicClan ClanObj { get; set; }
    /// <summary>
    /// An unset slot reads 0, the same as a real zero, so only Str can tell whether the number
    /// matters.
    /// </summary>
    public int IntParam1 { get; set; }
    public int IntParam2 { get; set; }
    public int IntParam3 { get; set; }
    public string StrParam1 { get; set; }
    public string StrParam2 { get; set; }
}
