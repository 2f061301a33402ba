/*
 * Works out from the game day which goods are on sale, and builds the sale data that clients
 * receive. Running creates the sales anew from the goods list at each call, so nothing is stored,
 * and ids and terms stay the same within a day. Describe and CreateUpdate put the same data into a
 * configuration and an update, while Find gives the shop the terms of one article. Create and
 * Reduce turn articles into presets; Fill makes one that gives more instead of costing less.
 */
namespace LocalServer.Shop;

/// <summary>
/// What is cheaper for a time: one boost each day, premium and a pack at the weekend, when a strongbox also holds more. It follows from the clock alone. Each period has
/// ids of its own, since clients keep what they have once read.
/// </summary>
internal sealed class Sales(List<Goods> goods)
{
    private const int PercentOfDay = 50, PercentOfWeekend = 25;
    /// <summary>
    /// A preset's id is its sale's id times PresetsOfSale plus its index. An eleventh preset in
    /// sale 40003 would get 400040, which is already the first of sale 40004.
    /// </summary>
    private const int PresetsOfSale = 10, Strongbox = 41;
    private const string WeekendName = "{#47010}", WeekendText = "{#47011}";

    private static readonly int[] weekendPacks = [900, 901, 914];

    private static int Day => (int)(GameDay.Today - DateTime.UnixEpoch).TotalDays;

    private static bool IsWeekend => GameDay.Today.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;

    private static DateTime WeekendEnd => GameDay.StartOf(GameDay.Week.AddDays(7));

    public List<SaleData> Running => IsWeekend ? [CreateOfDay(), CreateWeekend()] : [CreateOfDay()];

    /// <summary>
    /// Null when no running sale holds the article. If two held it, the day's would win, since
    /// Running lists it first.
    /// </summary>
    public SalePreset? Find(int goodsId) => Running.SelectMany(sale => sale.Presets).FirstOrDefault(preset => preset.Good.Id == goodsId);

    public void Describe(SaleUserConfiguration configuration)
    {
        var sales = Running;
        configuration.SilentSales = sales;
        configuration.SilentDates = DatesOf(sales);
        configuration.Sale = ActiveOf(sales);
        configuration.NextUpdate = GameDay.End;
        configuration.Tabs = UniversalWindows.Tabs;
    }

    public SaleUpdateAnswer CreateUpdate()
    {
        var sales = Running;
        return EmptyLists.FillIn(new SaleUpdateAnswer
        {
            SilentSales = sales, SilentDates = DatesOf(sales), Sale = ActiveOf(sales), NextUpdate = GameDay.End, Tabs = UniversalWindows.Tabs,
        });
    }

    private static OrderedDictionary<int, DateTime> DatesOf(List<SaleData> sales) =>
        new(sales.Select(sale => KeyValuePair.Create(sale.Id, sale.Sale.Name == WeekendName ? WeekendEnd : GameDay.End)));

    /// <summary>The one that the main screen advertises.</summary>
    private static SaleActive? ActiveOf(List<SaleData> sales) => sales.Find(sale => sale.Sale.Name == WeekendName) is not { } weekend ? null : new SaleActive
    {
        Dt = GameDay.StartOf(GameDay.Week.AddDays(5)), DtFinish = WeekendEnd, Icon = "ico_sale", Url = [], Data = weekend,
    };

    private static SaleData Create(int id, string name, string text, int percent, IEnumerable<Goods> reduced) => new(
        new Sale { Id = id, Name = name, Description = text, Promo = "", Discount = percent, Location = ["shop"], Sound = "" },
        [.. reduced.Select((article, index) => Reduce(article, id, index, percent))]);

    /// <summary>A preset takes the place of all of the article's own terms, not only of the price.</summary>
    private static SalePreset Reduce(Goods article, int sale, int index, int percent) => EmptyLists.FillIn(new SalePreset
    {
        Id = sale * PresetsOfSale + index,
        Sale = sale,
        Good = article,
        Desc = article.Description,
        CostG = Cut(article.CostGold, percent),
        CostC = Cut(article.CostCredits, percent),
        CostReal = article.CostReal,
        GiveG = article.GiveGold,
        GiveC = article.GiveCredits,
        GivePremium = article.GivePremium,
        Sku = article.Sku,
        Discount = -percent,
        Profit = article.Profit,
        ShowPercent = 1,
        GiveItems = article.GiveItems,
        GiveBoosts = article.GiveBoosts,
        Order = article.Order,
        ShowTimer = 1,
        ClanG = article.ClanGold,
    });

    /// <summary>For the same price there is more in it.</summary>
    private static SalePreset Fill(Goods article, int sale, int index)
    {
        var preset = Reduce(article, sale, index, 0);
        // Reducing by 0 percent has kept the price. Credits grow by a quarter, rounded down: 1010
        // become 1262.
        preset.GiveC += article.GiveCredits * PercentOfWeekend / 100;
        (preset.Discount, preset.ShowPercent) = (PercentOfWeekend, 0);
        return preset;
    }

    /// <summary>
    /// Rounds up, so that a price above zero never becomes free: 15 at 50 percent gives 849 / 100 =
    /// 8, and 1 stays 1. Zero stays zero.
    /// </summary>
    private static int Cut(int price, int percent) => (price * (100 - percent) + 99) / 100;

    private SaleData CreateOfDay()
    {
        var boosts = goods.FindAll(article => article.Type == (int)StoreCategories.Boosts);
        // Takes the boosts in turn, one a day, in the order of the goods list, which must hold at
        // least one. Even ids belong to the days, odd ones to the weekends.
        return Create(2 * Day, "", "", PercentOfDay, [boosts[Day % boosts.Count]]);
    }

    private SaleData CreateWeekend()
    {
        // Day 0 was a Thursday, so Day / 7 changes on Thursdays and both days of a weekend get the
        // same pack: 20001 and 20002 give 2857, and 2857 % 3 = 1 picks 901.
        int pack = weekendPacks[Day / 7 % weekendPacks.Length];
        // On Sunday this goes back a day, so that the sale keeps its id all weekend: 40003 on days
        // 20001 and 20002.
        int saturday = Day - (int)(GameDay.Today - GameDay.Week.AddDays(5)).TotalDays;
        var sale = Create(2 * saturday + 1, WeekendName, WeekendText, PercentOfWeekend,
            goods.Where(article => article.Type == (int)StoreCategories.Premium || article.Id == pack));
        // The count continues the numbering of the presets that Create has made. The goods must
        // contain the strongbox, or Fill fails on null.
        sale.Presets.Add(Fill(goods.Find(article => article.Id == Strongbox)!, sale.Id, sale.Presets.Count));
        return sale;
    }
}
