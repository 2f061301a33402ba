using System.Threading;
using com.stonecrow;
using com.stonecrow.common.network;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Shared.Tests.model.battle;

public class SkirmishTests
{
    private const int StackSize = 64 << 20;

    private static readonly BattleContent Content = BattleContent.Load(BattleContent.FindFolder());

    [Theory]
    [InlineData("twin_fords")]
    [InlineData("salt_bay")]
    [InlineData("four_winds")]
    public void ComputerPlayersFightUntilAHeadquartersFalls(string map)
    {
        var battle = Create(map);
        var view = new Chronicle();
        battle.CommandAdd = view;

        while (battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN && battle.GlobalTick < 20_000)
            BattleAct.process(battle);

        Assert.Contains(battle.Alliances[1 - battle.WinAlliance].Sides, side => side.Hqs.Count == 0);
        Assert.Equal(Content.Maps[map].Starts.Count, view.Boosted.Count);
        Assert.True(view.Fallen > 3, $"{view.Fallen} buildings fell");
        Assert.True(view.DestroyedByAircraft > 0, "aircraft destroyed nothing");
    }

    [Fact]
    public void ClientsStayAlikeWhateverTheyShowAndWhoeverComesBack()
    {
        Exception? fault = null;
        var thread = new Thread(() => fault = Record.Exception(CompareClients), StackSize);
        thread.Start();
        thread.Join();

        Assert.Null(fault);
    }

    private static void CompareClients()
    {
        var stays = Create("salt_bay");
        var returns = Create("salt_bay", 1);
        for (var tick = 0; tick < 6000; tick++)
        {
            foreach (var order in Orders(stays))
                Assert.Equal(BattleAct.performCommand(stays, order()), BattleAct.performCommand(returns, order()));
            BattleAct.process(stays);
            BattleAct.process(returns);

            Assert.Equal(DigestOf(stays), DigestOf(returns));
            if (tick % 500 == 499)
                returns = Restore(returns);
        }

        Assert.True(stays.Sides[1].StatUnitsKilled > 20);
        Assert.Same(returns.Sides[2], returns.OwnSide);
    }

    /// <summary>What persons might add to the plans of the computer.</summary>
    private static IEnumerable<Func<AIComm>> Orders(Battle battle)
    {
        var tick = battle.GlobalTick;
        if (tick % 300 != 150)
            yield break;
        foreach (var side in battle.SidesOrdered)
        {
            var units = side.Units.Where(unit => unit is { Life: > 0 }).Select(unit => unit.Id).Where(id => id % 3 == 0).ToArray();
            yield return () => new AICommUnitsMove
            {
                SideId = side.Id, Units = units, X = (short)(20 + tick % 60), Y = (short)(5 + tick % 30), Forced = 0,
            };
            yield return () => new AICommBuildingRepair { SideId = side.Id, Bu = side.Buildings[tick / 300 % 10]?.Id ?? 0 };
            yield return () => new AICommBoost { SideId = side.Id, BoostId = tick / 300 % 12 };
        }
    }

    private static Battle Create(string map, int ownSide = 0)
    {
        var battle = Content.CreateBattle(new BattleSetup
        {
            Map = map,
            Seed = 4,
            Seats = [.. Content.Maps[map].Starts.Select((_, i) => BattleSeat.Computer((i + i / 2) % 2 + 1, i % 2))],
        });
        battle.OwnSide = battle.Alliances[ownSide].Sides[0];
        battle.init();
        return battle;
    }

    private static Battle Restore(Battle battle)
    {
        var copy = SerializationHelpers.CopyEntity(battle, 1 << 20, 1 << 26);
        copy.FeaturesForSnapshot = battle.FeaturesForSnapshot;
        copy.initSnapshot();
        return copy;
    }

    private static (int?, int?) DigestOf(Battle battle) => (battle.CrcLast?.CrcEconomic, battle.CrcLast?.CrcTactic);

    private sealed class Chronicle : CommandAdd
    {
        public HashSet<int> Boosted { get; } = [];

        public int Fallen { get; private set; }

        public int DestroyedByAircraft { get; private set; }

        public override void addCommandSideBoostApply(
            BattleSide side, BoostType boostType, int startTick, int finishTick, bool counted) => Boosted.Add(side.Id);

        public override void addCommandBuildingDestroy(IBuilding building, sbyte destroyType, IShooter shooter)
        {
            Fallen++;
            Count(shooter);
        }

        public override void addCommandUnitDie(Unit unit, short deathType, Bullet bullet, IShooter shooter) => Count(shooter);

        private void Count(IShooter shooter)
        {
            if (shooter is Unit { UnType.Category: UnitType.UNIT_CATEGORY_AIRCRAFT })
                DestroyedByAircraft++;
        }
    }
}
