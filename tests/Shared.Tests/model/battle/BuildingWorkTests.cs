/*
 * Checks what working buildings do: barracks train and cancel units, airports hand out slots to
 * planes, a bunker shoots and a silo launches its missile. The tests place buildings through
 * BuildingGround, mostly with a power station first, give orders and run ticks until the result
 * shows. Types come from the game's content, except for the silo and its missile, which
 * BuildLoadedSilo puts together itself. Several tests destroy a building halfway to see what
 * happens to the units, slots and command points tied to it.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using static Shared.Tests.model.battle.BuildingGround;

namespace Shared.Tests.model.battle;

public class BuildingWorkTests
{
    private readonly BuildingGround ground = new();

    private Battle Battle => ground.Battle;

    private BattleSide Own => ground.Own;

    [Fact]
    public void Trained_units_come_out_though_others_stand_before_the_exit()
    {
        ground.Build(1, PowerStation, 10, 4);
        var barracks = ground.Build(1, Barracks, 10, 8);
        var exit = barracks.Exit2;
        var crowd = new List<Unit>();
        // Six tanks fill the exit, the cells left and right of it and the row after, so a trained
        // unit finds no free cell right there.
        for (var x = exit.X - 1; x <= exit.X + 1; x++)
        {
            for (var y = exit.Y; y <= exit.Y + 1; y++)
                crowd.Add(ground.Create(1, Tank, x, y));
        }

        (barracks.RallyX, barracks.RallyY) = (20, 20);
        // Taken after the tanks are placed, so the difference is the trained units alone.
        var before = Own.UnCount;
        ground.Order(barracks, Rifleman, 2);
        var type = ground.UnitType(1, Rifleman);

        // Units holds null in unused slots, hence the null check in the condition.
        ground.RunUntil(() => Own.Units.Count(un => un?.UnType == type) == 2, 200);

        // The created tanks do not count as trained, so the statistic is 2.
        Assert.Equal((before + 2, 2, 0), (Own.UnCount, Own.StatUnitsTrained, barracks.Queue.Count));
        // Within two steps of the rally point is enough, since two units cannot share its cell.
        ground.RunUntil(() => Own.Units.Count(un => un?.UnType == type && Math.Abs(un.X - 20) + Math.Abs(un.Y - 20) <= 2) == 2, 600);
    }

    [Fact]
    public void Units_are_ordered_where_they_come_first_and_cancelled_where_they_come_last()
    {
        ground.Build(1, PowerStation, 10, 4);
        var first = ground.Build(1, Barracks, 10, 8);
        var second = ground.Build(1, Barracks, 15, 8);
        var type = ground.UnitType(1, Rifleman);

        // With both queues empty the first barracks wins; once it has an order, the empty second
        // one is quicker.
        Assert.Same(first, BuildingAct.findBarracksToBuy(Battle, Own, type));
        // Nothing is ordered yet, so there is nothing to cancel and the result is null.
        Assert.Null(BuildingAct.findBarracksToCancel(Battle, Own, type));
        ground.Order(first, Rifleman, 1);
        Assert.Same(second, BuildingAct.findBarracksToBuy(Battle, Own, type));
        ground.Order(second, Rifleman, 3);
        ground.Run(2);
        Assert.Same(second, BuildingAct.findBarracksToCancel(Battle, Own, type));
        // Each barracks has taken one unit into training. That leaves 2 of 3 in the second queue,
        // and 2 command points in use for the two in training.
        Assert.Equal((2, 2), (second.Queue[0].Count, Own.Cp));

        // Asked for 5, it removes the 2 that wait and returns 2. The unit in training is left for
        // the next call, which returns 1, and after that nothing is left.
        Assert.Equal(2, BuildingAct.removeFromQueue(Battle, second, second.Queue, type, 5));
        Assert.Equal(1, BuildingAct.removeFromQueue(Battle, second, second.Queue, type, 1));
        Assert.Equal(0, BuildingAct.removeFromQueue(Battle, second, second.Queue, type, 1));
        // The unit still in training at the first barracks already counts in both.
        Assert.Equal((1, 1), (Own.Cp, Own.UnCount));
        Assert.Same(first, BuildingAct.findBarracksToCancel(Battle, Own, type));
    }

    [Fact]
    public void Planes_need_a_slot_and_find_a_new_one_when_their_airport_falls()
    {
        ground.Build(1, PowerStation, 10, 4);
        var factory = ground.Build(1, AirFactory, 6, 12);
        var airport = ground.Build(1, Airport, 10, 10);
        // Six are ordered for an airport that turns out to hold four.
        ground.Order(factory, Fighter, 6);

        var planes = RunUntilParked(airport, 4, 2500);
        ground.Run(300);
        Assert.Equal((4, UnitType.UNIT_TYPE_FIGHTER), (airport.AirportSlotsOccupied, airport.AirportTypePreferred));
        // Without a free slot the factory does not start the next plane: two stay in the queue and
        // none is in training, even 300 ticks later.
        Assert.Equal((null, 2, 4), (factory.CurrTrain, factory.Queue[0].Count, Own.UnCount));

        ground.Destroy(airport);
        Assert.All(planes, plane => Assert.Null(plane.Airport));
        // Long enough for the wreck to go, as the planes stay in the air without an airport.
        ground.Run(50);
        var second = ground.Build(1, Airport, 15, 13);
        // The planes without an airport take its slots as soon as it is built, before any tick has
        // passed; landing takes longer.
        Assert.Equal(4, second.AirportSlotsOccupied);
        planes = RunUntilParked(second, 4, 1500);

        UnitAct.startUnitDying(Battle, planes[0], 0, null, null);
        Assert.Equal(3, second.AirportSlotsOccupied);
        ground.Run(2);
        // The factory has claimed the slot for its next plane, so it holds the factory while its
        // unit is still null.
        Assert.Same(factory, second.AirportSlots.Single(slot => slot.Un == null).Barracks);

        ground.Destroy(second);
        // The plane in training loses its slot and goes back to the queue, which holds 2 again
        // instead of 1.
        Assert.Equal((null, 2), (factory.CurrTrain, factory.Queue[0].Count));
        // The planes are left without any airport for a long time, and this must not log an error.
        ground.Run(1000);
        Assert.Empty(ground.Log.Lines);
    }

    [Fact]
    public void A_tower_shoots_as_long_as_it_has_power()
    {
        var station = ground.Build(1, PowerStation, 10, 4);
        var bunker = ground.Build(1, Bunker, 12, 12);
        var friend = ground.Create(1, Tank, 12, 8);
        var enemy = ground.Create(2, Rifleman, 17, 12);

        ground.RunUntil(() => enemy.Life < enemy.UnType.Life, 60);
        // The tank gets no order, so it has to pick the enemy by itself, unless the enemy dies
        // first.
        ground.RunUntil(() => friend.Obj == enemy || enemy.Life < 0, 60);
        ground.RunUntil(() => enemy.Life < 1, 600);

        ground.Destroy(station);
        // The headquarters has to go as well for the energy to be 0, and the tank so that nobody
        // but the bunker could hurt the next enemy.
        ground.Destroy(Own.Buildings[0]);
        UnitAct.startUnitDying(Battle, friend, 0, null, null);
        ground.Run(60);
        enemy = ground.Create(2, Rifleman, 17, 12);
        ground.Run(100);
        Assert.Equal((0, 0, enemy.UnType.Life), (bunker.Energy, bunker.FlagShoot, enemy.Life));
        Assert.True(bunker.Life < bunker.BuType.Levels[0].Life);
    }

    [Fact]
    public void A_launched_missile_leaves_though_its_silo_loses_power()
    {
        var station = ground.Build(1, PowerStation, 10, 4);
        var silo = BuildLoadedSilo(1, 10, 10);
        var target = Battle.Sides[2].Buildings[0];

        // Launch targets are in hundredths of a cell, so cell 54 becomes 5400.
        SideAct.nuclearLaunchStart(Battle, Own, target.X * 100, target.Y * 100);
        // Power is lost after the launch has begun but before any tick has run, so the whole
        // flight happens without it.
        ground.Destroy(station);

        Assert.Equal(0, silo.Energy);
        ground.RunUntil(() => target.Life < target.BuType.Levels[0].Life, 200);
        Assert.Equal((null, false, 0), (silo.NuclearMissile, silo.SiloOccupied, silo.FlagShoot));
        // The missile occupied command points and counted as a unit; both are given back once it
        // has left.
        Assert.Equal((0, 0, 0), (Own.Launches.Count, Own.Cp, Own.UnCount));
    }

    [Theory]
    [InlineData(1, 10)]
    [InlineData(2, 50)]
    public void A_fallen_silo_takes_its_missile_along(int owner, int at)
    {
        var side = Battle.Sides[owner];
        ground.Build(owner, PowerStation, 30, 30);
        var silo = BuildLoadedSilo(owner, at, at);
        SideAct.nuclearLaunchStart(Battle, side, 3000, 3000);
        Battle.LaunchesDetectTick.Clear();

        // No tick has passed since the launch began, so the missile is still in the silo when it
        // falls.
        ground.Destroy(silo);
        // More than the 30 ticks a wreck stays, so the silo's life has gone from negative to 0.
        ground.Run(50);

        Assert.Equal((0, 0, 0), (side.Launches.Count, side.Cp, side.UnCount));
        Assert.Equal(0, silo.Life);
    }

    private Building BuildLoadedSilo(int owner, int x, int y)
    {
        var missile = TestBattle.CreateType(UnitType.UNIT_TYPE_NUCLEAR_MISSILE, 0);
        (missile.TimeTrain, missile.Create_count, missile.Cp) = (20, 1, 5);
        var launcher = new WeaponType
        {
            Type = WeaponType.SHELL_TYPE_NUCLEAR_MISSILE,
            RoundLen = 60,
            ShotStart = 10,
            ShotCount = 1,
            ExplosionRadius = 300,
            DamageHeavy = 1000,
            Visual = new FireType { FireStyle = 1 },
        };
        var type = TestBattle.CreateBuildingType(BuildingType.BU_TYPE_NUCLEAR_SILO, 2, 2);
        (type.Levels[0].Energy, type.Levels[0].Barracks, type.Levels[0].Weapons) = (40, [missile], [launcher]);
        type.init();
        var side = Battle.Sides[owner];
        var silo = side.Buildings[BuildingAct.createBuilding(
            Battle, side, type, x, y, 0, 0, Building.STATE_ACTIVE, 0, false, 0, 0)];
        BuildingAct.addToQueue(Battle, silo, silo.Queue, missile, 1, false);
        // Training takes 20 ticks; the silo is loaded once the side lists it in Missiles.
        ground.RunUntil(() => side.Missiles.Contains(silo), 60);
        return silo;
    }

    private List<Unit> RunUntilParked(Building airport, int count, int atMost)
    {
        ground.RunUntil(() => Parked(airport).Count() == count, atMost);
        // The list is a copy, so a test still has the planes after the airport falls and its slots
        // change.
        return Parked(airport).ToList();
    }

    /// <summary>
    /// Reads the slots anew each time it is enumerated. Empty slots do not match the pattern; a
    /// plane must stand still within 5 hundredths of a cell of its slot along x.
    /// </summary>
    private static IEnumerable<Unit> Parked(Building airport) => airport.AirportSlots
        .Where(slot => slot.Un is { State: 1, Moving: false } plane && Math.Abs(plane.XLogic - airport.X * 100 - slot.X) < 5)
        .Select(slot => slot.Un);
}
