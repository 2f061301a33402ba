/*
 * Checks the income, energy, building limits and strategy perks of one side. Front sets up the
 * battle, places or destroys buildings and runs ticks; the tests then read the figures of side 1,
 * or call SideAct and StrategyInfo directly where the exact tick matters. Energy links most of it:
 * headquarters and power stations supply it, and a building left without it earns nothing, halts
 * its construction or no longer connects others.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class SideEconomyTests
{
    /// <summary>
    /// These are the type numbers by which Front and BattleAct.getEntity find a building, so they
    /// must match the loaded building types.
    /// </summary>
    private const int Headquarters = 1, PowerStation = 2, Depot = 3, Yard = 4, Barracks = 5, Airport = 10;

    private readonly Front front = new();

    private Battle Battle => front.Battle;

    private BattleSide Side => Battle.Sides[1];

    /// <summary>
    /// The headquarters bring 400 and the first depot 300. Each further depot brings 80 percent of
    /// the one before with fractions dropped: 240, 192, 153, 122. Five depots thus give 400 + 1007
    /// = 1407.
    /// </summary>
    [Theory]
    [InlineData(0, 400)]
    [InlineData(1, 700)]
    [InlineData(2, 940)]
    [InlineData(3, 1132)]
    [InlineData(4, 1285)]
    [InlineData(5, 1407)]
    public void EveryFurtherDepotEarnsLess(int depots, int income)
    {
        front.Build(1, Headquarters, 4, 4);
        for (var i = 0; i < depots; i++)
            front.Build(1, Depot, 4 + 4 * i, 12);
        // One tick lets the side work out its income before the gold is noted.
        front.Run(1);
        var gold = Side.Gold;

        front.Run(600);

        Assert.Equal(income, Side.Income);
        // Income is the gold of 600 ticks; the small margin allows for pieces that fall just
        // inside or outside the span.
        Assert.InRange(Side.Gold - gold, income - 1, income + 2);
    }

    [Fact]
    public void AChangedIncomeShortensTheWaitForTheNextPiece()
    {
        Side.Income = 60;
        SideAct.calcIncomeRate(Battle, Side);
        // 60 gold in 600 ticks is one piece every 10 ticks.
        Assert.Equal((11, 0), (Side.IncomeNextTick, Side.IncomeNextMillitick));

        Battle.GlobalTick = 5;
        Side.Income = 120;
        SideAct.calcIncomeRate(Battle, Side);
        // Twice the income halves what is left of the wait. From tick 6 to 11 there were 5 ticks,
        // now 2.5, so the next piece is due at 8.5: tick 8 and 500 thousandths.
        Assert.Equal((8, 500), (Side.IncomeNextTick, Side.IncomeNextMillitick));

        Side.Income = 0;
        SideAct.calcIncomeRate(Battle, Side);
        // Without income the rate is 0 and the due tick stays as it was, so there is no division
        // by zero.
        Assert.Equal((0, 8), (Side.IncomeRate, Side.IncomeNextTick));
    }

    [Fact]
    public void WithoutItsPowerStationASideWorksWithWhatIsLeft()
    {
        front.Build(1, Headquarters, 4, 4);
        var station = front.Build(1, PowerStation, 10, 4);
        var barracks = front.Build(1, Barracks, 14, 4);
        var yard = front.Build(1, Yard, 10, 8);
        var site = front.Build(1, Barracks, 18, 4, state: Building.STATE_BUILDING);
        var depots = new[] { front.Build(1, Depot, 4, 12), front.Build(1, Depot, 8, 12) };
        Building[] consumers = [yard, barracks, site, .. depots];
        front.Run(10);
        // 50 from the headquarters and 100 from the station cover the demand of 80; two working
        // depots give 400 + 300 + 240.
        Assert.Equal((150, 80, 940), (Side.EnergySupply, Side.EnergyDemand, Side.Income));
        Assert.All(consumers, bu => Assert.True(bu.Active));

        front.Destroy(station);
        // Noted after the loss of the station, so that any progress in the next ten ticks would
        // show.
        var done = site.TickConstr;
        front.Run(10);

        // The remaining 50 reach the yard, the barracks and the first depot. The site and the
        // second depot go without, so income falls to 400 + 300.
        Assert.Equal([1, 1, 0, 1, 0], consumers.Select(bu => (int)bu.Energy));
        Assert.Equal((50, 80, 700), (Side.EnergySupply, Side.EnergyDemand, Side.Income));
        Assert.Equal((true, done), (site.ConstrPaused, site.TickConstr));

        front.Build(1, PowerStation, 10, 14);
        front.Run(10);

        Assert.All(consumers, bu => Assert.True(bu.Active));
        Assert.Equal(940, Side.Income);
        Assert.Equal((false, true), (site.ConstrPaused, site.TickConstr > done));
    }

    [Fact]
    public void BasesWithEnergyOfTheirOwnDoNotShareIt()
    {
        front.Build(1, Headquarters, 4, 4);
        var barracks = front.Build(1, Barracks, 14, 4);
        barracks.Base = 1;
        // One entry for each base. The headquarters stay in base 0 and the barracks belong to base
        // 1.
        Side.EnergySupplyBase = new int[2];
        Side.EnergyDemandBase = new int[2];

        SideAct.calcEnergySupply(Battle, Side);
        SideAct.calcEnergyDemand(Battle, Side);

        Assert.Equal([50, 0], Side.EnergySupplyBase);
        Assert.Equal([0, 20], Side.EnergyDemandBase);
        // Base 0 has 50 to spare, yet the barracks that need 20 in base 1 get nothing.
        Assert.Equal(0, barracks.Energy);

        front.Build(1, PowerStation, 10, 4).Base = 1;
        // Supply is worked out before demand, because handing out energy needs to know how much
        // there is.
        SideAct.calcEnergySupply(Battle, Side);
        SideAct.calcEnergyDemand(Battle, Side);

        Assert.Equal(1, barracks.Energy);
    }

    [Fact]
    public void BuildingsHangOnAYardWithPower()
    {
        var headquarters = front.Build(1, Headquarters, 4, 4);
        var yard = front.Build(1, Yard, 10, 4);
        var site = front.Build(1, Barracks, 20, 4, state: Building.STATE_BUILDING);
        var far = front.Build(1, Barracks, 40, 4, state: Building.STATE_BUILDING);
        // The site is within reach of the yard, while the one at column 40 is too far from
        // everything.
        Assert.Equal((1, 0), (site.Connected, far.Connected));

        front.Destroy(headquarters);

        // No tick has run, so Destroy itself must bring energy and connections up to date. The
        // yard still stands, but without power it connects nothing.
        Assert.Equal((0, 0), (yard.Energy, site.Connected));

        front.Build(1, PowerStation, 14, 10);

        Assert.Equal((1, 1, 0), (yard.Energy, site.Connected, far.Connected));
    }

    [Theory]
    [InlineData(0, 2, 1, 40)]
    [InlineData(1, 3, 2, 60)]
    [InlineData(2, 4, 3, 80)]
    public void TheHeadquartersDecideHowMuchASideMayOwn(sbyte level, int barracks, int yards, int commandPoints)
    {
        var view = new LimitView();
        Battle.CommandAdd = view;
        front.Build(1, Headquarters, 4, 4, level);

        // The second and third figure, factories and yards, have the same limit at every level
        // tested.
        Assert.Equal((barracks, yards, yards), view.Limits);
        Assert.Equal(commandPoints, Side.HQUnitsTotal);
        Assert.Equal((barracks, yards), (CountAllowed(Barracks, 10), CountAllowed(Yard, 14)));
    }

    [Fact]
    public void ABuildingNeedsWhatItsLevelNames()
    {
        var airport = BattleAct.getEntity(Battle, Side.BuTypes, Airport, Side);
        var needed = airport.Levels[0].ParsedContribs;
        front.Build(1, Headquarters, 4, 4);

        Assert.NotEmpty(needed);
        Assert.False(SideAct.verifyContribution(Battle, Side, airport.Levels[0], airport));

        // BuContrib is indexed by the last two digits of the contribution id and holds how many
        // the side owns. Exactly the required count is enough.
        foreach (var contribution in needed)
            Side.BuContrib[contribution.Id % 100] = contribution.Count;
        Assert.True(SideAct.verifyContribution(Battle, Side, airport.Levels[0], airport));

        // A list too short for the ids must lead to a refusal and not to an exception.
        Side.BuContrib = [1];
        Assert.False(SideAct.verifyContribution(Battle, Side, airport.Levels[0], airport));
    }

    [Fact]
    public void AStrategyGrantsEveryPerkOnce()
    {
        var rifleman = front.Type(1, 30);
        var yard = BattleAct.getEntity(Battle, Side.BuTypes, Yard, Side);
        Side.StrategyInfo = new StrategyInfo
        {
            FreeInfantryOneLevel = true, InfantryNum = 3, InfantryIds = [7, rifleman.Id],
            FreeConstructionSite = true, ConstructionSiteId = yard.Id, ConstructionSiteDefaultPrice = 450,
            IncreaseCostTimeTick = 2,
            IncreaseCost = new SkillEffection { Type = "unit_id", TargetArray = [-1], ValueArray = [2, 10] },
        };
        front.Build(1, Headquarters, 4, 4);
        // Set before the run, in which the price rise of tick 2 falls. Ten percent on 95 gives
        // 104.5, cut to 104; a second rise would give 114.
        rifleman.Price = 95;

        front.Run(5);
        // The run has already granted the infantry, so this repeated call must leave the count at
        // three.
        StrategyInfo.checkAndOfferInfantry(Battle);
        SideAct.grantGold(Battle, Side, -5, false);
        StrategyInfo.checkFreeConstructionSite(Side, yard);

        Assert.Equal([rifleman, rifleman, rifleman], Side.Units.Where(un => un != null).Select(un => un.UnType));
        Assert.Equal((104, 450), (rifleman.Price, yard.Levels[0].Price));
    }

    private int CountAllowed(int type, int y)
    {
        var buType = BattleAct.getEntity(Battle, Side.BuTypes, type, Side);
        var count = 0;
        // Each round really builds, so the count stops when the side has reached its limit. Calls
        // for different types need rows of their own to keep the buildings apart.
        for (; SideAct.verifyBarracksAmount(Battle, Side, buType.Levels[0], buType); count++)
            front.Build(1, type, 4 + 4 * count, y);
        return count;
    }

    private sealed class LimitView : CommandAdd
    {
        public (int, int, int) Limits { get; private set; }

        public override void addCommandSideBarracks(BattleSide side, int barracks, int factories, int constryards) =>
            Limits = (barracks, factories, constryards);
    }
}
