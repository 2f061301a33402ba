/*
 * Mirrors the costs and gifts of Goods so that a sale can replace them, and adds how the offer is
 * presented. GoodsPrice.Of looks at the preset first and turns to the article when the preset sets
 * no price.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>The terms of an article during a sale, in place of its own.</summary>
public partial class SalePreset : Entity
{
    public override int EntityType => EntityTypes.SALE_PRESET;

    /// <summary>
    /// A number here, unlike in SaleData, where Sale is the object.
    /// </summary>
    public int Sale { get; set; }
    public Goods Good { get; set; }
    public string Desc { get; set; }
    /// <summary>
    /// With CostG 50 and a count of 2, the price is 100 gold even if the article has a real price.
    /// If the four costs are unset, the article's own price applies.
    /// </summary>
    public int CostG { get; set; }
    public int CostC { get; set; }
    public int CostT { get; set; }
    public string CostReal { get; set; }
    public int GiveG { get; set; }
    public int GiveC { get; set; }
    public int GiveT { get; set; }
    public int GivePremium { get; set; }
    public string Sku { get; set; }
    public int Discount { get; set; }
    public int Profit { get; set; }
    public sbyte ShowPercent { get; set; }
    public List<Entity> GiveItems { get; set; }
    public List<BoostType> GiveBoosts { get; set; }
    public List<TroopType> GiveTroops { get; set; }
    public List<AvatarElement> GiveAvatars { get; set; }
    public List<UpgradeLevel> GiveUpgrades { get; set; }
    public int GiveSkillPoints { get; set; }
    public sbyte Invisible { get; set; }
    public int BonusBase { get; set; }
    public int ClanG { get; set; }
    public int ClanC { get; set; }
    public int ClanT { get; set; }
    public int Order { get; set; }
    public int PromoOrder { get; set; }
    public sbyte ShowTimer { get; set; }
    public sbyte Marker { get; set; }
    public sbyte ProfitLevel { get; set; }
}
