/*
 * Describes an article on sale: its texts, its price in credits, gold, tokens or real money, and
 * what the buyer or a clan is given for it.
 */
namespace com.stonecrow.vyr.entities;

public partial class Goods : Entity
{
    public override int EntityType => 66;

    public int ClanCredits { get; set; }
    public int ClanGold { get; set; }
    public int ClanTokens { get; set; }
    public int CostCredits { get; set; }
    public int CostGold { get; set; }
    /// <summary>
    /// A string, unlike the int prices beside it, so it has to be parsed before it can be compared
    /// or summed.
    /// </summary>
    public string CostReal { get; set; }
    public int CostTokens { get; set; }
    public string Description { get; set; }
    public int Fract { get; set; }
    public List<AvatarElement> GiveAvatars { get; set; }
    public List<BoostType> GiveBoosts { get; set; }
    public int GiveCredits { get; set; }
    public int GiveGold { get; set; }
    /// <summary>
    /// Typed as Entity, so one list can mix kinds of items; a reader has to test each entry for its
    /// actual type.
    /// </summary>
    public List<Entity> GiveItems { get; set; }
    public int GivePremium { get; set; }
    public int GiveSkillPoints { get; set; }
    public int GiveTokens { get; set; }
    public List<TroopType> GiveTroops { get; set; }
    public List<UpgradeLevel> GiveUpgrades { get; set; }
    public string Icon { get; set; }
    public sbyte Invisible { get; set; }
    public string Name { get; set; }
    public int Order { get; set; }
    public int Profit { get; set; }
    public int Protocol { get; set; }
    public string Sku { get; set; }
    public int Type { get; set; }
    public int Xp { get; set; }
}
