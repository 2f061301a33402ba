/*
 * Describes what a store article costs, what it gives and how it is listed, along with the fixed
 * numbers by which code can refer to particular articles. GoodsPrice.Of reads the four cost
 * properties to find the price to show, unless a SalePreset sets one. The class holds data and
 * does not check that type, cost and contents fit together.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>An article of the store.</summary>
public partial class Goods : Entity
{
    /// <summary>
    /// These values match StoreCategories: 1 is Cash, 2 Boosts, 4 Packs, 7 Clan and 8 Avatars.
    /// Change both together, or an article lands on another shelf.
    /// </summary>
    public const int TYPE_MONEY = 1;
    public const int TYPE_BOOSTS = 2;
    public const int TYPE_GIFT = 4;
    public const int TYPE_CLAN = 7;
    public const int TYPE_AVATAR = 8;
    /// <summary>
    /// Constants are copied into the assemblies that use them, so a changed number takes effect
    /// there only after they are rebuilt.
    /// </summary>
    public const int ID_PREMIUM_1_DAY = 500;
    public const int ID_PREMIUM_3_DAYS = 501;
    public const int ID_PREMIUM_7_DAYS = 502;
    public const int ID_PREMIUM_30_DAYS = 503;
    public const int ID_PREMIUM_180_DAYS = 504;
    public const int ID_PREMIUM_360_DAYS = 505;
    /// <summary>
    /// The first, second and provident packs have two ids each, 900, 901 and 910 here and 997 to
    /// 999 below, so a check for one of these packs may need both.
    /// </summary>
    public const int ID_FIRST_PACK_NEW = 900;
    public const int ID_SECOND_PACK_NEW = 901;
    public const int ID_PROVIDENT_PACK_NEW = 910;
    public const int ID_SPECIAL15_PACK = 911;
    public const int ID_SPECIAL30_PACK = 912;
    public const int ID_SPECIAL50_PACK = 913;
    public const int ID_QUICK_START_PACK = 914;
    public const int ID_LUCKY30_PACK = 915;
    public const int ID_LUCKY50_PACK = 916;
    public const int ID_ECONOMY_PACK = 917;
    public const int ID_LUCKY100_PACK = 921;
    public const int ID_FIRST_PACK = 997;
    public const int ID_SECOND_PACK = 998;
    public const int ID_PROVIDENT_PACK = 999;
    /// <summary>
    /// Crates are numbered differently as goods than as prizes: the blue crate is 1301 here but 11
    /// in LotteryItem.
    /// </summary>
    public const int ID_CRATE_GREEN = 1300;
    public const int ID_CRATE_BLUE = 1301;
    public const int ID_CRATE_RED = 1302;
    public const int ID_CRATE_GOLD = 1303;
    public const int ID_CRATE_EPIC = 1304;
    public const int ID_CRATE_BONUS_BLUE = 1305;
    public const int ID_CRATE_BONUS_RED = 1306;
    public const int ID_CRATE_BONUS_GOLD = 1307;
    public const int ID_CRATE_EVENT_MEDIUM = 1308;
    public const int ID_CRATE_EVENT_BIG = 1309;
    public const int ID_CRATE_EVENT_EPIC = 1310;
    public const int ID_MINIMUM_GOLD = 1400;
    public const int ID_MINIMUM_CREDITS = 1401;
    public const int ID_MINIMUM_TOKENS = 1402;
    public const int ID_PROVIDENT_AND_CONQUEROR = 1470;
    public const int ID_PROVIDENT_AND_GOLD = 1471;
    public const int ID_PROVIDENT_AND_LUCKY50 = 1472;
    public const int ID_FIRST_AND_SECOND = 1473;
    public const int ID_FIRST_AND_HELICOPTER = 1600;
    public const int ID_FIRST_AND_ZEUS = 1601;
    public const int ID_ZEUS_HAM_FORT = 1602;
    public const int ID_FIGHTER_HELI = 1603;
    public const int ID_FIGHTER = 1604;
    public const int ID_FIGHTER_ART_ZEUS = 1605;
    public const int ID_ARTILLERY = 1606;
    public const int ID_VIKING = 1607;
    public const int ID_BOMBER = 1608;
    public const int ID_SHIELD = 1609;
    public const int ID_POSEIDON = 1610;
    public const int ID_ZEUS = 1611;

    public override int EntityType => EntityTypes.GOODS;

    public string Name { get; set; }
    public string Description { get; set; }
    public string Icon { get; set; }
    public int Protocol { get; set; }
    public int Order { get; set; }
    public int Xp { get; set; }
    public int Type { get; set; }
    public string Sku { get; set; }
    public int Fract { get; set; }
    /// <summary>
    /// GoodsPrice.Of takes the first price set, in the order real, gold, credits, tokens. With
    /// CostGold 20 and CostCredits 500, a count of 3 shows 60 gold and the credits are ignored.
    /// </summary>
    public int CostGold { get; set; }
    public int CostCredits { get; set; }
    public int CostTokens { get; set; }
    /// <summary>
    /// Kept as text and shown unchanged, whatever the count; null or empty means there is no real
    /// price.
    /// </summary>
    public string CostReal { get; set; }
    public int GiveGold { get; set; }
    public int GiveCredits { get; set; }
    public int GiveTokens { get; set; }
    public int GivePremium { get; set; }
    public int Profit { get; set; }
    public List<Entity> GiveItems { get; set; }
    public List<BoostType> GiveBoosts { get; set; }
    public List<TroopType> GiveTroops { get; set; }
    public List<AvatarElement> GiveAvatars { get; set; }
    public List<UpgradeLevel> GiveUpgrades { get; set; }
    public int GiveSkillPoints { get; set; }
    public sbyte Invisible { get; set; }
    public int ClanGold { get; set; }
    public int ClanCredits { get; set; }
    public int ClanTokens { get; set; }
}
