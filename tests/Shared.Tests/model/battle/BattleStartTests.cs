/*
 * Pins what a battle holds right after creation and a few small rules its parts follow from then
 * on. Most tests pass a change to TestBattle.Create, which adjusts the input before the battle
 * derives its own values, and then read those values. The rest call one method on a side, a
 * counter or a digest record. Two helpers at the end collect gold commands and logged errors in
 * one list, so their order can be checked as well.
 */
using com.stonecrow;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class BattleStartTests
{
    /// <summary>
    /// A version of 0 does not take part in the minimum: 177 and 0 give 177, and two zeros give the
    /// current version. The features follow from the result, with pathfinding on at 180 but off at
    /// 177.
    /// </summary>
    [Theory]
    [InlineData(0, 0, Battle.VERSION_CURR, true, true)]
    [InlineData(180, 183, 180, true, false)]
    [InlineData(177, 0, 177, false, false)]
    public void RunsAtTheLowestVersionOfItsSides(int first, int second, int version, bool pathfinding, bool walls)
    {
        var battle = TestBattle.Create(change: b =>
        {
            b.Alliances[0].Sides[0].Version = first;
            b.Alliances[1].Sides[0].Version = second;
        });

        Assert.Equal(
            (version, pathfinding, walls),
            (battle.Version, battle.FeaturesForPathfinding, battle.FeaturesForWallsAndLongPaths));
    }

    /// <summary>
    /// The position is the start time modulo the table's length: 1,000,003 leaves 3 for 1000
    /// entries. With a nonzero BotCrc it is 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1_000_003, 3)]
    [InlineData(7, 1_000_003, 0)]
    public void ChanceStartsWithTheBattle(int botCrc, int timeStart, int position)
    {
        var battle = TestBattle.Create(change: b =>
        {
            b.MintData = [new int[1000]];
            b.BotCrc = botCrc;
            b.TimeStart = timeStart;
        });

        Assert.Equal((position, position), (battle.RandomPos, battle.Verify.Randompos));
    }

    [Fact]
    public void TheDigestTableIsTheOneOfAllClients()
    {
        var battle = TestBattle.Create();

        // The usual CRC-32 table has 0x77073096 here, so a library's table cannot replace this one
        // without changing the digests.
        Assert.Equal(0x09073096, battle.CrcTable[1]);
        // The constant exceeds the range of int, so the cast compiles only as unchecked.
        Assert.Equal(unchecked((int)0xEDB88320), battle.CrcTable[128]);
        Assert.Equal([1, 2], battle.Crcs[19].Sides.Values.Select(side => side.Idee));
    }

    [Fact]
    public void ReadsCosinesWhereverTheServerPutsThem()
    {
        var plain = BattleTables.createMiscData()[Battle.cos];
        // The 32 zeros in front move the cosines, and 300 by 400 must still give 500. An empty
        // table is refused while the battle is created.
        var shifted = TestBattle.Create(change: b => b.MiscData[Battle.cos] = [.. new sbyte[32], .. plain]);

        Assert.Equal(500, CheckAndCalc.calcDistance(shifted, 300, 400));
        Assert.Throws<StoneCrowRunTimeException>(() => TestBattle.Create(change: b => b.MiscData[Battle.cos] = []));
    }

    [Fact]
    public void FindsTypesOfTheFactionAndOfTheSide()
    {
        var battle = TestBattle.Create();
        var side = battle.Sides[2];
        var common = new UnitType { Id = 105 };
        var own = new UnitType { Id = 2_000_105 };
        var mine = new MineType { Id = 5 };
        // The lookup asks for 5 and has to find the common type stored under 105, as the side's
        // own table holds nothing.
        battle.AllUnitType.Add(105, common);
        side.MineTypes.Add(5, mine);

        Assert.Same(common, BattleAct.getEntity(battle, side.UnTypes, 5, side));
        Assert.Same(mine, BattleAct.getEntity(battle, side.MineTypes, 5, side));
        Assert.Null(BattleAct.getEntityOrNull(battle, side.BuTypes, 5, side));
        // A missing type gives null from one method and an exception from the other, so callers
        // choose by whether absence is normal.
        Assert.Null(BattleAct.getEntityOrNull(battle, side.UnTypes, 6, side));
        Assert.Throws<KeyNotFoundException>(() => BattleAct.getEntity(battle, side.UnTypes, 6, side));

        // With this feature on, the side's own entry under 2,000,105 takes precedence over the
        // common one under 105, though the request is still for 5.
        battle.FeaturesForSnapshot = true;
        side.UnTypes.Add(own.Id, own);
        Assert.Same(own, BattleAct.getEntity(battle, side.UnTypes, 5, side));
    }

    [Fact]
    public void ASideStartsWithItsRadiiInHundredths()
    {
        var battle = TestBattle.Create(change: b => b.Alliances[0].Sides[0].BuTypes.Add(1, new BuildingType
        {
            Id = 1,
            Levels =
            [
                new BuildingLevelType { Id = 1_000_100, Weapons = [] },
                new BuildingLevelType { Id = 1_000_103, Weapons = [] },
            ],
        }));
        var side = battle.Sides[1];

        // 1050 hundredths are ten and a half cells. BuContrib has 4 places, enough for the indexes
        // 0 to 3 that the level ids end in.
        Assert.Equal((1050, 900), (side.HQRadius, side.ConstrRadius));
        Assert.Equal(4, side.BuContrib.Length);
        Assert.Equal(25_000_001, side.EmptyDummy.Id);
        Assert.Single(side.StatBuildingsCurr);
    }

    [Fact]
    public void ResultFlagsAddUp()
    {
        var side = new BattleSide { State = 2 };
        side.State = 4;

        // Assigning adds to the state instead of replacing it. The 10 fits state 2 setting the bit
        // worth 2 and state 4 the bit worth 8.
        Assert.Equal(10, side.State);
    }

    /// <summary>
    /// Gold of side 1 is told to the view and that of side 2 is not, while a negative amount is
    /// logged for both.
    /// </summary>
    [Theory]
    [InlineData(1, -5, "gold -5", "Side 1 got resource = -5 on tick 0")]
    [InlineData(2, -5, "Side 2 got resource = -5 on tick 0")]
    [InlineData(2, 5)]
    public void TellsOnlyTheOwnGoldAndLogsADebt(int id, int gold, params string[] told)
    {
        var battle = TestBattle.Create();
        // One list serves both helpers, so the expected order is part of the test: command first,
        // then error.
        var log = new List<string>();
        battle.CommandAdd = new GoldView(log);
        battle.Logger = new ErrorLog(log);

        battle.Sides[id].calcGold(battle, gold);

        Assert.Equal(gold, battle.Sides[id].Gold);
        Assert.Equal(told, log);
    }

    /// <summary>
    /// Up to some version between these two, the amount wraps at 256: 300 - 256 = 44.
    /// </summary>
    [Theory]
    [InlineData(178, 44)]
    [InlineData(185, 300)]
    public void OldBattlesCountInAByte(int version, int amount)
    {
        var battle = new Battle { Version = version };
        var counter = new Counter();

        counter.setAmountVersionable(battle, 300);

        Assert.Equal(amount, counter.getAmountVersionable(battle));
    }

    [Fact]
    public void DigestRecordsGrowInSteps()
    {
        var side = new CRCInfoSide();
        var first = side.Units[49];

        side.validateUnits(50);
        Assert.Equal(50, side.Units.Length);
        // The argument is a count, not an index. From 50, steps of 15 lead through 65 and 80 to
        // 95, the first length that holds 81.
        side.validateUnits(81);
        side.validateBuildings(26);

        Assert.Equal((95, 35), (side.Units.Length, side.Buildings.Length));
        // Growing keeps the existing records and fills the new places, so references taken earlier
        // stay valid.
        Assert.Same(first, side.Units[49]);
        Assert.NotNull(side.Units[94]);
    }

    private sealed class GoldView(List<string> log) : CommandAdd
    {
        public override void addCommandSideGold(BattleSide side, int gold) => log.Add("gold " + gold);
    }

    private sealed class ErrorLog(List<string> log) : AbstractLogicLogger
    {
        public override void trace(string message) { }
        public override void debug(string message) { }
        public override void info(string message) { }
        public override void warning(string message) { }
        public override void error(string message) { }
        /// <summary>
        /// Only this overload is noted; an error sent through another one would be missing from the
        /// list.
        /// </summary>
        public override void error(string message, string shortMessage) => log.Add(message);
        public override void exception(Exception error) { }
        public override void exception(string message, Exception error) { }
        public override void exception(string message, string shortMessage, Exception error) { }
    }
}
