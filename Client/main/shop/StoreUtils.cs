/*
 * Answers questions about goods from the loaded configuration: price, discount, visibility,
 * ownership and descriptive texts. It keeps no state and searches the configuration at every call,
 * so answers change as soon as the configuration does. Most answers start with TryGetPromoGoods,
 * because a sale preset, where there is one, overrides what the goods say themselves. Prices are
 * left to GoodsPrice.Of, which gets the preset for the actual price and null for the initial one.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <param name="Value">In percent.</param>
/// <param name="String">As it is shown.</param>
public readonly record struct GoodsDiscount(int Value, string String);

/// <summary>What goods cost now, whether they are sold, and what is said of them.</summary>
public static class StoreUtils
{
    /// <summary>
    /// Goods with a Protocol above KnownProtocol are not offered. ComputedDiscount in a preset is
    /// no percentage but a mark that the discount must be worked out from the two prices.
    /// </summary>
    private const int KnownProtocol = 146, ComputedDiscount = -101;
    private const int CreditsText = 940, GoldText = 941, TokensText = 1862, GoodsText = 868, AddedCreditsText = 880, AddedGoldText = 881;

    private static IEnumerable<SalePreset> Presets => ClientMainContext.SaleConfiguration.SilentSales.SelectMany(sale => sale.Presets);

    private static IEnumerable<Goods> AllGoods => ClientMainContext.Goods.Values.SelectMany(goods => goods);

    /// <summary>The sale that the goods are in; null for none.</summary>
    public static SalePreset? TryGetPromoGoods(Goods goods) => Presets.FirstOrDefault(preset => preset.Good.Id == goods.Id);

    /// <summary>
    /// Needs both the preset's flag and a discount other than zero, so that no badge says "-0%".
    /// </summary>
    public static bool ShowPromoForGoods(Goods goods) => TryGetPromoGoods(goods) is { ShowPercent: 1 } promo && GetGoodsDiscount(promo).Value != 0;

    public static GoodsDiscount GetGoodsDiscount(SalePreset? promo)
    {
        if (promo == null)
            return new(0, "0%");
        // The sign of a stored discount doesn't matter: 20 and -20 both give the value 20 and the
        // text "-20%".
        if (promo.Discount != ComputedDiscount)
            return new(Math.Abs(promo.Discount), $"-{Math.Abs(promo.Discount)}%");
        // A price that can't be read, or an initial price of zero, would make the division below
        // meaningless. The value 0 then keeps the badge hidden.
        if (!TryRead(GetGoodsActualPrice(promo.Good, 1), out var actual) || !TryRead(GetGoodsInitialPrice(promo.Good, 1), out var initial) || initial == 0)
            return new(0, "- %");
        // 75 instead of 100 gives (1 - 0.75) * 100, so 25 and "-25%".
        var percent = (int)MathF.Round((1 - actual / initial) * 100);
        return new(percent, $"-{percent}%");
    }

    public static bool IsGoodOnSpecialSale(Goods goods) => Presets.Any(preset => preset.Good.Id == goods.Id && preset.Marker == 1);

    /// <summary>
    /// Differs from the initial price just by the preset passed on; for goods without a sale the
    /// two calls are the same.
    /// </summary>
    public static GoodsPrice GetGoodsActualPrice(Goods goods, sbyte count) => GoodsPrice.Of(goods, TryGetPromoGoods(goods), count);

    public static GoodsPrice GetGoodsInitialPrice(Goods goods, sbyte count) => GoodsPrice.Of(goods, null, count);

    public static string GetGoodsCurrencyCode(Goods goods) => "¥";

    /// <summary>
    /// Goods are searched before presets, since a sale can have a sku of its own. Null when neither
    /// has a real price for it.
    /// </summary>
    public static string? GetPromoGoodsRealPriceBySku(string? sku) =>
        string.IsNullOrEmpty(sku) ? null
        : AllGoods.FirstOrDefault(goods => goods.Sku == sku)?.CostReal ?? Presets.FirstOrDefault(preset => preset.Sku == sku)?.CostReal;

    /// <summary>
    /// The preset's Invisible replaces that of the goods: hidden goods (1) appear during a sale
    /// that says 0, and a sale can hide visible ones. The protocol limit holds in either case.
    /// </summary>
    public static bool IsGoodsAvailable(Goods goods) => goods.Protocol <= KnownProtocol && (TryGetPromoGoods(goods)?.Invisible ?? goods.Invisible) < 1;

    /// <summary>
    /// A category that isn't configured gives null, which compares as false.
    /// </summary>
    public static bool HasCategoryAvailableGoods(int category) => ClientMainContext.Goods.GetValueOrDefault(category)?.Exists(IsGoodsAvailable) == true;

    /// <summary>
    /// For a sale's sku this returns the preset's goods, whose own Sku may differ.
    /// </summary>
    public static Goods? GetGoodsBySku(string? sku) =>
        string.IsNullOrEmpty(sku) ? null : AllGoods.FirstOrDefault(goods => goods.Sku == sku) ?? Presets.FirstOrDefault(preset => preset.Sku == sku)?.Good;

    public static bool TryGetGoodsAddText(Goods? goods, int gold, int credits, int tokens, out string text)
    {
        // One text is given even if several amounts are positive: goods come first, then credits,
        // gold and tokens. With 100 credits and 5 gold, the credits are told. Nothing positive
        // gives an empty text and false.
        text = goods != null ? GetGoodsMessage(goods)
            : credits > 0 ? Texts.Format(AddedCreditsText, credits)
            : gold > 0 ? Texts.Format(AddedGoldText, gold)
            : tokens > 0 ? Texts.Format(TokensText, tokens)
            : "";
        return text != "";
    }

    /// <summary>What the goods give, as a sentence.</summary>
    public static string GetGoodsMessage(Goods goods)
    {
        if (goods.Type is not (Goods.TYPE_MONEY or Goods.TYPE_CLAN))
            return Texts.Format(GoodsText, Texts.Expand(goods.Name));
        // The sale's amounts stand in place of the goods' own and are not added to them.
        var (gold, credits, tokens) = TryGetPromoGoods(goods) is { } promo
            ? (promo.GiveG, promo.GiveC, promo.GiveT)
            : (goods.GiveGold, goods.GiveCredits, goods.GiveTokens);
        // Gold goes before credits here, the reverse of TryGetGoodsAddText. Tokens are the last
        // resort, even when their amount is 0.
        return gold > 0 ? Texts.Format(GoldText, gold) : credits > 0 ? Texts.Format(CreditsText, credits) : Texts.Format(TokensText, tokens);
    }

    /// <summary>When the sale ends; null for one that doesn't say so.</summary>
    public static DateTime? TryGetSaleFinishDate(SalePreset? promo) =>
        promo is { ShowTimer: not 0 } && ClientMainContext.SaleConfiguration.SilentDates.TryGetValue(promo.Sale, out var end) ? end : null;

    /// <summary>A pack that runs or can't be bought twice, or a head that the player has.</summary>
    public static bool IsOwned(Goods goods) => goods.Type == Goods.TYPE_AVATAR
        ? goods.GiveAvatars.TrueForAll(head => MainUI.Player.AvatarElements.Exists(owned => owned.Id == head.Id))
        : ClientMainContext.SaleConfiguration.PurchasedPacksId.Contains(goods.Id);

    /// <summary>How many the player has of the one boost that the goods give.</summary>
    public static int CountOwned(Goods goods) =>
        goods.GiveBoosts is [var boost] ? ClientContext.ActiveProfile!.Boosts.GetValueOrDefault(boost) : 0;

    /// <summary>The amount of money, or the name of anything else.</summary>
    public static string GetTitle(Goods goods) =>
        goods.Type == Goods.TYPE_MONEY ? GetGoodsMessage(goods) : ClientMainContext.LocalizationContext.GetLocalizedGoods(goods).Name;

    /// <summary>
    /// Reads with a decimal point whatever the player's culture is, so that discounts come out the
    /// same everywhere.
    /// </summary>
    private static bool TryRead(GoodsPrice price, out float value) => float.TryParse(price.Value, CultureInfo.InvariantCulture, out value);
}
