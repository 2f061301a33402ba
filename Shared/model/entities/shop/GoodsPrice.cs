namespace com.stonecrow.vyr.entities;

/// <summary>The shelves of the store; these are also the types of goods.</summary>
public enum StoreCategories { Storage, Cash, Boosts, Troops, Packs, Premium, Clan = 7, Avatars, Promo, Containers, SkillPoint = 51 }

public enum CurrencyType { Real, RealSku, Gold, Credits, Tokens }

/// <summary>A price in one currency, as it is shown.</summary>
public readonly record struct GoodsPrice(CurrencyType Type, string Value)
{
    /// <summary>What the goods cost during the sale, or by themselves when the sale sets no price or is null. Real prices don't grow with the count.</summary>
    public static GoodsPrice Of(Goods goods, SalePreset sale, int count = 1) =>
        (sale == null ? null : Choose(sale.CostReal, sale.CostG, sale.CostC, sale.CostT, count)) ??
        Choose(goods.CostReal, goods.CostGold, goods.CostCredits, goods.CostTokens, count) ?? new GoodsPrice(CurrencyType.Tokens, "0");

    private static GoodsPrice? Choose(string real, int gold, int credits, int tokens, int count)
    {
        if (!string.IsNullOrEmpty(real))
            return new(CurrencyType.Real, real);
        if (gold > 0)
            return new(CurrencyType.Gold, $"{gold * count}");
        if (credits > 0)
            return new(CurrencyType.Credits, $"{credits * count}");
        return tokens > 0 ? new(CurrencyType.Tokens, $"{tokens * count}") : null;
    }
}
