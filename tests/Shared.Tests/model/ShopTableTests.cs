/*
 * Pins two rules of the shop and the pass with tables of cases: which currency and amount a
 * product is sold for, and which week is current at a given time.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;

namespace Shared.Tests.model;

public sealed class ShopTableTests
{
    /// <summary>
    /// A real price wins and stays as it is; otherwise gold, then credits, is multiplied by the
    /// last argument, so 50 gold becomes 500. A sale with no price of its own falls back to the
    /// goods.
    /// </summary>
    [Theory]
    [InlineData("6", 50, 0, null, 0, CurrencyType.Real, "6")]
    [InlineData("", 50, 20, null, 0, CurrencyType.Gold, "500")]
    [InlineData("", 0, 20, null, 0, CurrencyType.Credits, "200")]
    [InlineData("", 50, 0, "", 30, CurrencyType.Gold, "300")]
    [InlineData("", 50, 0, "", 0, CurrencyType.Gold, "500")]
    [InlineData("", 0, 0, null, 0, CurrencyType.Tokens, "0")]
    public void A_sale_sets_the_price_unless_it_has_none(string real, int gold, int credits, string? saleReal, int saleGold, CurrencyType type, string value)
    {
        var sale = saleReal == null ? null : new SalePreset { CostReal = saleReal, CostG = saleGold };
        Assert.Equal(new GoodsPrice(type, value), GoodsPrice.Of(new Goods { CostReal = real, CostGold = gold, CostCredits = credits }, sale, 10));
    }

    [Theory]
    [InlineData("2024-01-01 05:00:00", 1)]
    [InlineData("2024-01-15 04:59:59", 2)]
    [InlineData("2026-12-27 02:00:00", 2)]
    [InlineData("2023-12-25 12:00:00", 2)]
    public void The_calendar_of_the_pass_has_no_end_and_no_gap(string now, int week)
    {
        // The two weeks span 14 days; 2023-12-25 12:00 lies 6 days 17 hours before them, which a
        // 14-day cycle places in week 2.
        List<BPWeekTimeMeta> weeks =
        [
            new() { id = 1, begin = "2024-01-01 05:00:00", end = "2024-01-08 05:00:00" }, new() { id = 2, begin = "2024-01-08 05:00:00", end = "2024-01-15 05:00:00" },
        ];
        var time = DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture);
        BPWeekTimeMeta.MoveTo(weeks, time);
        Assert.Equal(week, Assert.Single(weeks, one => one.Begin <= time && time < one.End).id);
    }
}
