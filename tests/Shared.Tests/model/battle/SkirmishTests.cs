/*
 * Plays whole battles between computer players on real maps and checks that they end, that the
 * view hears a consistent story and that two clients stay in step. Make creates a battle with a
 * fixed seed, Start gives it an own side and initialises it, and BattleAct.process advances it
 * tick by tick. Two CommandAdd views record what the battle reports: Chronicle counts events for
 * one test, Census asserts their order in another. The client comparison also sends a battle
 * through serialisation and goes on with the copy.
 */
using System.Threading;
using com.stonecrow;
using com.stonecrow.common.network;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

public class SkirmishTests
{
    private const int StackSize = 64 << 20;

    private static readonly BattleContent Content = BattleContent.Load(BattleContent.FindFolder());

    /// <summary>
    /// A loadout with gaps on purpose: every third upgrade is left out, carried slot 2 is empty,
    /// and only boosts 1 and 4 have stock. Each of the nine skills gets its own id as value, so
    /// that two mixed-up skills would show.
    /// </summary>
    private static readonly Loadout Veteran = new()
    {
        Levels = [.. Content.Upgrades.AllLevels(Content.Types).Where((_, place) => place % 3 != 2)],
        Skills = Enumerable.Range(SkillPointType.ID_INF_ATTACK, 9).ToDictionary(id => id, id => (sbyte)id),
        Carried = [3, 0, 1, 4, 7],
        Stock = { [1] = 2, [4] = 5 },
        Favourites = { 4 },
    };

    [Theory]
    [InlineData("twin_fords")]
    [InlineData("salt_bay")]
    [InlineData("four_winds")]
    public void ComputerPlayersFightUntilAHeadquartersFalls(string map)
    {
        var battle = Create(map);
        var view = new Chronicle();
        battle.CommandAdd = view;

        // The tick limit ends a battle that nobody wins.
        while (battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN && battle.GlobalTick < 20_000)
            BattleAct.process(battle);

        // WinAlliance is an index of 0 or 1, so one minus it is the loser, of which at least one
        // side must have no headquarters left.
        Assert.Contains(battle.Alliances[1 - battle.WinAlliance].Sides, side => side.Hqs.Count == 0);
        // Boosted is a set of side ids, so this asks that every seat has used at least one boost.
        Assert.Equal(Content.Maps[map].Starts.Count, view.Boosted.Count);
        Assert.True(view.Fallen > 3, $"{view.Fallen} buildings fell");
        Assert.True(view.DestroyedByAircraft > 0, "aircraft destroyed nothing");
    }

    /// <summary>Two armies once waited for ever, each in the ruins of the only base that it had a way to.</summary>
    [Fact]
    public void TheComputersTroopsKnowAWayToEveryEnemy()
    {
        foreach (var map in Content.Maps.Values)
        {
            var battle = Make(map.Name, new Loadout());
            var seats = Enumerable.Range(0, map.Starts.Count).ToArray();
            // Make puts even and odd seats into different alliances, so a different remainder
            // means an enemy. Each ordered pair is tested, since a route from A to B says nothing
            // about B to A.
            foreach (var (own, enemy) in seats.SelectMany(own => seats.Where(seat => seat % 2 != own % 2).Select(enemy => (own, enemy))))
            {
                var goal = map.Starts[enemy];
                // Side ids start at 1 while seats start at 0. A land route counts when one of its
                // points is at most 4 cells from the enemy start in both directions.
                Assert.True(
                    battle.Gai.Commands.OfType<GAICommandRoute>().Any(route => route.SideId == own + 1 && route.Type == GAICommandRoute.ROUTE_TYPE_LAND
                        && route.Coordinates.Any(point => Math.Abs(point.X - goal.X) < 5 && Math.Abs(point.Y - goal.Y) < 5)),
                    $"{map.Name}: {own} to {enemy}");
            }
        }
    }

    [Fact]
    public void TheViewHearsOfEachThingOnceAndOnlyWhileItIsThere()
    {
        var battle = Create("twin_fords");
        var view = new Census();
        // The view is attached after init, so each thing must still be announced by its create
        // call from here on, or the first later call about it fails.
        battle.CommandAdd = view;

        while (battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN && battle.GlobalTick < 12_000)
            BattleAct.process(battle);

        // Census overrides 15 hooks, and each must have been called at least once. A hook added
        // there changes this number.
        Assert.Equal(15, view.Heard.Count);
    }

    /// <summary>Old rules read what an earlier plan has left in the routes.</summary>
    [Fact]
    public void TheRoutesOfThePathFinderAreRestored()
    {
        var front = new Front((15, 9), (15, 10), (15, 11));
        front.Send(front.Create(1, 30, 10, 10), 30, 10);
        front.Run(2);

        var restored = OrderGround.Restore(front.Battle).Path;

        // Makes sure that a route was planned at all; otherwise the comparisons below would pass
        // on arrays of zeros.
        Assert.Contains(restored.RoutesX[0], x => x > 0);
        Assert.Equal(front.Battle.Path.RoutesX, restored.RoutesX);
        Assert.Equal(front.Battle.Path.RoutesY, restored.RoutesY);
    }

    [Fact]
    public void ClientsStayAlikeWhateverTheyShowWhoeverComesBackAndWhateverASideBrings()
    {
        Exception? fault = null;
        // The comparison needs a larger stack than a test thread is sure to have. An exception
        // that escaped the thread would end the whole process, so it is caught there and examined
        // after Join.
        var thread = new Thread(() => fault = Record.Exception(CompareClients), StackSize);
        thread.Start();
        thread.Join();

        Assert.Null(fault);
    }

    private static void CompareClients()
    {
        var stays = Start(Make("salt_bay", Veteran));
        // This client has the other alliance's first side as its own and starts from a serialised
        // copy, so neither the point of view nor the copying may influence the battle.
        var returns = Start(Copy(Make("salt_bay", Veteran)), 1);
        // Each carried boost counts one plus its stock, in carried order 3, 1, 4, 7: 1, 1 + 2, 1 +
        // 5, 1.
        Assert.Equal([1, 3, 6, 1], returns.Sides[1].Boosts.Values.Select(boost => boost.Count));
        // Positions count from 1 and keep the gap of the empty second slot.
        Assert.Equal([1, 3, 4, 5], returns.Sides[1].CarriedBoosts.Select(boost => boost.Pos));
        var succeeded = new HashSet<Type>();
        for (var tick = 0; tick < 9000; tick++)
        {
            // Orders yields lazily, so each order is built from the state that the ones before it
            // left behind. Both clients get the same object, and refusals must agree as well.
            foreach (var order in Orders(stays))
            {
                var result = BattleAct.performCommand(stays, order);
                Assert.Equal(result, BattleAct.performCommand(returns, order));
                if (result == AICommErrorCodes.SUCCESS)
                    succeeded.Add(order.GetType());
            }

            BattleAct.process(stays);
            BattleAct.process(returns);

            Assert.Equal(DigestOf(stays), DigestOf(returns));
            // Every 500 ticks this client is replaced by a restored copy, first after tick 499,
            // and must go on with equal digests.
            if (tick % 500 == 499)
                returns = Restore(returns);
        }

        // Each of the three kinds of order must have succeeded at least once, or the comparison
        // would have covered only refusals.
        Assert.Equal(3, succeeded.Count);
        Assert.True(stays.Sides[1].StatUnitsKilled > 20);
        // Tests identity: after restoring, the own side must be the very object in Sides and not a
        // second copy.
        Assert.Same(returns.Sides[2], returns.OwnSide);
    }

    /// <summary>What persons might add to the plans of the computer.</summary>
    private static IEnumerable<AIComm> Orders(Battle battle)
    {
        var tick = battle.GlobalTick;
        // Orders come at ticks 150, 450, 750 and so on, and at other ticks the sequence is empty.
        if (tick % 300 != 150)
            yield break;
        foreach (var side in battle.SidesOrdered)
        {
            // Slots of Units may be null. Only living units with an id divisible by 3 are moved,
            // so the computer keeps the rest. ToArray fixes the ids before the order is carried
            // out.
            var units = side.Units.Where(unit => unit is { Life: > 0 }).Select(unit => unit.Id).Where(id => id % 3 == 0).ToArray();
            yield return new AICommUnitsMove
            {
                SideId = side.Id, Units = units, X = (short)(20 + tick % 60), Y = (short)(5 + tick % 30), Forced = 0,
            };
            // Building id 0 stands for "nothing damaged".
            yield return new AICommBuildingRepair { SideId = side.Id, Bu = side.Buildings.FirstOrDefault(IsDamaged)?.Id ?? 0, Price = 10 };
            // The round number picks the boost by position: round 0 at tick 150, round 1 at tick
            // 450, starting over after the last. The side must have at least one boost, as the
            // remainder is taken by their count.
            yield return new AICommBoost { SideId = side.Id, BoostId = side.Boosts.GetAt(tick / 300 % side.Boosts.Count).Key };
        }
    }

    /// <summary>
    /// Full life depends on the upgrade level, and sites under construction do not count as
    /// damaged.
    /// </summary>
    private static bool IsDamaged(Building? building) =>
        building is { Life: > 0, State: Building.STATE_ACTIVE } && building.Life < building.BuType.Levels[building.Upg].Life;

    private static Battle Create(string map) => Start(Make(map, new Loadout()));

    /// <summary>
    /// The same seed makes two battles with equal loadouts start alike. The first argument of the
    /// seats runs 1, 2, 2, 1, so with four seats each alliance gets both values.
    /// </summary>
    private static Battle Make(string map, Loadout ofFirst) => Content.CreateBattle(new BattleSetup
    {
        Map = map,
        Seed = 4,
        Seats = [.. Content.Maps[map].Starts.Select((_, i) =>
            BattleSeat.Computer((i + i / 2) % 2 + 1, i % 2) with { Loadout = i == 0 ? ofFirst : new Loadout() })],
    });

    private static Battle Start(Battle battle, int ownSide = 0)
    {
        battle.OwnSide = battle.Alliances[ownSide].Sides[0];
        battle.init();
        return battle;
    }

    private static Battle Restore(Battle battle)
    {
        var copy = Copy(battle);
        // A running battle is taken up with initSnapshot, whereas init in Start is for one that
        // has not begun.
        copy.initSnapshot();
        return copy;
    }

    private static Battle Copy(Battle battle)
    {
        var copy = SerializationHelpers.CopyEntity(battle, 1 << 20, 1 << 26);
        // The features are handed over separately after the copy is made.
        copy.FeaturesForSnapshot = battle.FeaturesForSnapshot;
        return copy;
    }

    /// <summary>
    /// Both parts are null while there is no digest yet, and two nulls compare as equal.
    /// </summary>
    private static (int?, int?) DigestOf(Battle battle) => (battle.CrcLast?.CrcEconomic, battle.CrcLast?.CrcTactic);

    /// <summary>Keeps book as a view does.</summary>
    private sealed class Census : CommandAdd
    {
        /// <summary>
        /// The kind is part of the key, so a bullet and a unit with the same number are not
        /// confused. Add returns false for a thing announced twice, Remove for one that is unknown
        /// or already gone, and Check turns either into a failure.
        /// </summary>
        private readonly HashSet<(string, int)> present = [];

        public HashSet<string> Heard { get; } = [];

        public override void addCommandUnitCreate(Unit unit, Building bu) => Check(present.Add(("unit", unit.Id)));

        public override void addCommandUnitVisible(Unit unit, sbyte visible) => Check(Knows(unit));

        public override void addCommandUnitMove(Unit unit, int dx, int dy, int length) => Check(Knows(unit));

        public override void addCommandUnitHealthChanged(Unit unit, int health) => Check(Knows(unit));

        public override void addCommandUnitErase(Unit unit) => Check(present.Remove(("unit", unit.Id)));

        public override void addCommandBulletCreate(Bullet bullet, Weapon weapon) => Check(present.Add(("bullet", bullet.Id)));

        public override void addCommandBulletTargeting(Bullet bullet) => Check(present.Contains(("bullet", bullet.Id)));

        public override void addCommandBulletExplode(Bullet bullet, sbyte targetType) => Check(present.Remove(("bullet", bullet.Id)));

        public override void addCommandBuildingCreate(
            IBuilding building, int requestId, sbyte instantly, bool isEnergyOff, bool isDisconnected, int startTick, int duration, sbyte visible, int level) =>
            Check(present.Add(("building", ((Dynamic)building).Id)));

        public override void addCommandBuildingVisible(IBuilding building, sbyte visible) => Check(Knows(building));

        public override void addCommandBuildingProgress(IBuilding building, float progress) => Check(Knows(building) && progress is >= 0 and <= 1);

        public override void addCommandBuildingHealthChanged(IBuilding building, int health) => Check(Knows(building));

        public override void addCommandBuildingStartTrain(Building building, UnitType un_type) => Check(Knows(building));

        public override void addCommandBuildingTrainProgress(Building building, float progress) => Check(Knows(building) && progress is >= 0 and <= 1);

        public override void addCommandBuildingErase(IBuilding building) => Check(present.Remove(("building", ((Dynamic)building).Id)));

        private bool Knows(Unit unit) => present.Contains(("unit", unit.Id));

        private bool Knows(IBuilding building) => present.Contains(("building", ((Dynamic)building).Id));

        /// <summary>
        /// The compiler fills in the name of the calling hook, which serves both as the entry in
        /// Heard and as the message of a failed check.
        /// </summary>
        private void Check(bool isInOrder, [System.Runtime.CompilerServices.CallerMemberName] string hook = "")
        {
            Heard.Add(hook);
            Assert.True(isInOrder, hook);
        }
    }

    private sealed class Chronicle : CommandAdd
    {
        public HashSet<int> Boosted { get; } = [];

        public int Fallen { get; private set; }

        public int DestroyedByAircraft { get; private set; }

        public override void addCommandSideBoostApply(
            BattleSide side, BoostType boostType, int startTick, int finishTick, bool counted) => Boosted.Add(side.Id);

        public override void addCommandBuildingDestroy(IBuilding building, sbyte destroyType, IShooter shooter)
        {
            // Every destroyed building counts, whoever did it, while Count looks only at the
            // shooter.
            Fallen++;
            Count(shooter);
        }

        public override void addCommandUnitDie(Unit unit, short deathType, Bullet bullet, IShooter shooter) => Count(shooter);

        private void Count(IShooter shooter)
        {
            // The pattern does not match null or a building as shooter, so only kills by aircraft
            // units are counted.
            if (shooter is Unit { UnType.Category: UnitType.UNIT_CATEGORY_AIRCRAFT })
                DestroyedByAircraft++;
        }
    }
}
