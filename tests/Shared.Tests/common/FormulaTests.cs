/*
 * Pins down the price, experience and prize-wheel formulas with fixed inputs and exact results.
 * The price and experience theories each call one static function of CalcCommon and share no
 * state. The wheel tests build a route with calcRoute, read positions along it with
 * getCrateRoutePos, and ask findAppropriateItem which prize a spin can end on. The long runs of
 * literal arguments are the wheel's settings, so changing one shifts the expected positions and
 * times.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.entities;

public class FormulaTests
{
    /// <summary>
    /// The price follows the share of life lost: 100 * (200 - 50) / 200 = 75. Fractions go up, so
    /// 0.5 costs 1 and 7 * 2 / 3 = 4.67 costs 5. A maximum life of zero gives 0 instead of a
    /// division error.
    /// </summary>
    [Theory]
    [InlineData(100, 50, 200, 75)]
    [InlineData(100, 199, 200, 1)]
    [InlineData(100, 200, 200, 0)]
    [InlineData(7, 1, 3, 5)]
    [InlineData(100, 5, 0, 0)]
    public void Price_of_a_repair(short price, short life, short maxLife, short expected) =>
        Assert.Equal(expected, CalcCommon.CalcRepairPrice(price, life, maxLife));

    [Theory]
    [InlineData(180, 1, 0)]
    [InlineData(181, 1, 1)]
    [InlineData(3600, 1, 20)]
    [InlineData(7200, 1, 30)]
    [InlineData(86400, 1, 250)]
    [InlineData(604800, 1, 1000)]
    [InlineData(1800, 2.9f, 20)]
    public void Price_of_finishing_an_upgrade(int seconds, float divider, int expected) =>
        Assert.Equal(expected, CalcCommon.calcUpgradeRushPrice(seconds, divider));

    /// <summary>
    /// The discount is a percentage, and the fraction left in the price is dropped: 99 less 33% is
    /// 66.33, so 66.
    /// </summary>
    [Theory]
    [InlineData(250, 20, 200)]
    [InlineData(99, 33, 66)]
    [InlineData(5, 0, 5)]
    [InlineData(5, 100, 0)]
    public void Discount(int price, int discount, int expected) => Assert.Equal(expected, CalcCommon.calcUpgradeDiscountPrice(price, discount));

    /// <summary>
    /// The start tick matters as well as the span: 13800 ticks from 0 earn 562, while the longer
    /// 19000 from 5000 earn only 407.
    /// </summary>
    [Theory]
    [InlineData(0, 4800, 0)]
    [InlineData(0, 13800, 562)]
    [InlineData(0, 20000, 820)]
    [InlineData(0, 24000, 1000)]
    [InlineData(5000, 24000, 407)]
    [InlineData(3000, 10000, 108)]
    public void Experience_for_the_duration(int tick1, int tick2, int expected) => Assert.Equal(expected, CalcCommon.pvpTimeToXp(tick1, tick2, 1000));

    /// <summary>
    /// A short length is extended in steps of 2000 (500 becomes 6500 or 8500), while 12000 stays as
    /// it is but takes 9079 instead of 8000. The second segment starts where the first ends, and in
    /// each row it stops 2500 of time and 287 of length before the finish.
    /// </summary>
    [Theory]
    [InlineData(500, 0.3f, 6500, 8000, "0-58:0-114 58-5500:114-6213")]
    [InlineData(500, 0.8f, 8500, 8000, "0-2221:0-4442 2221-5500:4442-8213")]
    [InlineData(12000, 0.3f, 12000, 9079, "0-4879:0-9758 4879-6579:9758-11713")]
    public void The_wheel_rests_on_the_prize(int length, float initRatio, int routeLength, int time, string main)
    {
        var route = CrateRotateCalc.calcRoute(length, 8000, 100, 0.5f, initRatio, 2000, 2000, 1, -1000, -200, 300, 100, 50, 1000, 1000, 0, -100);
        Assert.Equal((routeLength, time), (route.Length, route.Time));
        Assert.Equal(main, string.Join(' ', route.Segments.Take(2).Select(s => $"{s.TimeStart}-{s.TimeFinish}:{s.PosStart}-{s.PosFinish}")));
        Assert.Equal((routeLength, time), (route.Segments[^1].PosFinish, route.Segments[^1].TimeFinish));
        Assert.Equal(routeLength, CrateRotateCalc.getCrateRoutePos(route, time));
        Assert.Equal(0, CrateRotateCalc.getCrateRoutePos(route, 0));
        Assert.Equal(routeLength - 12, CrateRotateCalc.getCrateRoutePos(route, time - 500));
    }

    [Fact]
    public void Odd_settings_of_the_wheel_do_no_harm()
    {
        var route = new CrateRoute { Time = 10, Length = 7, Segments = [new(), new() { TimeFinish = 10, PosFinish = 7 }] };
        Assert.Equal(0, CrateRotateCalc.getCrateRoutePos(route, 0));

        Assert.NotNull(CrateRotateCalc.calcRoute(500, 8000, 100, 0.5f, 0.8f, 0, 2000, 1, -1000, -200, 300, 100, 50, 1000, 1000, 0, -100));
        // An empty list or a zero item width must give null, not an exception.
        LotteryItem Find(List<LotteryItem> items, int width) =>
            CrateRotateCalc.findAppropriateItem(new(), new(), items, width, 0.3f, 8000, 0, 2000, 1, -1000, -200, 300, 100, 50, 1000, 1000, -100);
        Assert.Null(Find([], 100));
        Assert.Null(Find([new()], 0));
    }

    [Fact]
    public void A_prize_out_of_reach_is_replaced_by_one_of_its_kind()
    {
        // Category repeats every 2 items and GiveG every 3, so items agree with item 6 in both
        // only when their Order is divisible by 6.
        var items = Enumerable.Range(0, 40).Select(i => new LotteryItem { Order = i, Category = i % 2, GiveG = i % 3 == 0 ? 1 : 0, GiveC = 1 }).ToList();
        LotteryItem Find(int selected, int time) =>
            CrateRotateCalc.findAppropriateItem(items[selected], items[0], items, 100, 0.3f, time, 0, 2000, 1, -1000, -200, 300, 100, 50, 1000, 1000, -100);
        Assert.Same(items[30], Find(30, 8000));
        // At 4500 the wheel can't end on item 6, so another item that matches it in category and
        // GiveG must come back.
        var replaced = Find(6, 4500);
        Assert.NotSame(items[6], replaced);
        Assert.Equal(0, replaced.Order % 6);
    }

    /// <summary>
    /// GiveG decides the kind even when GiveC is set too, and the two Goods differ only by Id.
    /// </summary>
    public static TheoryData<LotteryItem, sbyte> Prizes => new()
    {
        { new() { GiveG = 5, GiveC = 100 }, CrateRotateCalc.PRIZE_CATEGORY_GOLD },
        { new() { GiveT = 1 }, CrateRotateCalc.PRIZE_CATEGORY_TOKENS },
        { new() { GiveItem = new Goods { Id = 505 } }, CrateRotateCalc.PRIZE_CATEGORY_PREMIUM },
        { new() { GiveItem = new Goods { Id = 506 } }, CrateRotateCalc.PRIZE_CATEGORY_BOOST },
        { new() { GiveItem = new CustomItem { Id = 1 } }, CrateRotateCalc.PRIZE_CATEGORY_SKILL_POINTS },
    };

    [Theory, MemberData(nameof(Prizes))]
    public void Kinds_of_prizes(LotteryItem item, sbyte expected) => Assert.Equal(expected, CrateRotateCalc.getPrizeCategory(item));
}
