/*
 * Follows buildings and walls through their life: construction, upgrade, repair, the room made for
 * them among units, and their fall. Each test gets a fresh BuildingGround, acts through it or
 * directly through BuildingAct, and then compares the battle's counters, slots and map cells. Map
 * cells are addressed row first, as Cells[y][x]. Several tests depend on a fallen building keeping
 * its cells for 30 ticks before they are freed.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai.gaicomm;
using static Shared.Tests.model.battle.BuildingGround;

namespace Shared.Tests.model.battle;

public class BuildingLifeTests
{
    private readonly BuildingGround ground = new();

    private Battle Battle => ground.Battle;

    private BattleSide Own => ground.Own;

    [Fact]
    public void A_building_is_built_upgraded_repaired_and_destroyed()
    {
        // Counts power stations of exactly this subtype, and is added before the station exists so
        // that its completion is counted.
        var counter = new Counter { BuUn = GAICommandCounter.COUNTER_BU_CONSTR, Type = Counter.TYPE_EXACT, Subtype = PowerStation };
        Own.Counters.Add(1, counter);
        var station = ground.Build(1, PowerStation, 10, 4, false);
        var levels = station.BuType.Levels;

        // RunUntil returns the ticks that have passed, so construction must take exactly
        // TimeConstr ticks.
        Assert.Equal(levels[0].TimeConstr, ground.RunUntil(() => station.State == Building.STATE_ACTIVE, 500));
        Assert.Equal((1, 0), (Own.BuContrib[levels[0].Kind], Own.BuContrib[levels[1].Kind]));
        Assert.Equal((1, 1), (counter.getAmountVersionable(Battle), Own.StatBuildingsConstr));

        station.Life /= 2;
        // Half the life is taken away and regeneration put off, so the life after the upgrade
        // comes from the upgrade alone.
        station.RegenerateNextTick = int.MaxValue;
        (station.State, station.TickConstr) = (Building.STATE_UPGRADE, 0);
        Assert.Equal(levels[1].TimeConstr, ground.RunUntil(() => station.State == Building.STATE_ACTIVE, 500));
        // The upgrade keeps the share of life, not the amount: half of the first level becomes
        // half of the second.
        Assert.Equal((1, levels[1].Life / 2), (station.Upg, station.Life));
        // The upgraded level is added to the first one's contribution and does not replace it.
        Assert.Equal((1, 1), (Own.BuContrib[levels[0].Kind], Own.BuContrib[levels[1].Kind]));

        station.Repair = new BuildingRepair { Hp = 100, Tick = 3 };
        ground.Run(2);
        // Two of three ticks give 100 * 2 / 3 = 66 in whole numbers; the third brings the
        // remainder, so exactly 100 is repaired.
        Assert.Equal(levels[1].Life / 2 + 66, station.Life);
        ground.Run(1);
        Assert.Equal(levels[1].Life / 2 + 100, station.Life);
        Assert.Null(station.Repair);

        ground.Destroy(station);
        // The contributions end with the fall itself, before any tick, while the cells stay taken
        // for 30 more.
        Assert.Equal((0, 0), (Own.BuContrib[levels[0].Kind], Own.BuContrib[levels[1].Kind]));
        ground.Run(29);
        Assert.Same(station, Battle.Map.Cells[5][11].Dynamic);
        ground.Run(1);
        // The range also takes in the row and column before the 2 by 2 footprint, so nothing may
        // be left on its edge.
        AssertFree(9, 3, 11, 5);
        // What remains is the headquarters and the yard of side 1, and with side 2's headquarters
        // three things on the map.
        Assert.Equal((0, 2, 3), (station.Life, Own.BuCount, Battle.Dynamics.Count));
        // The slot that was freed is used again.
        Assert.Same(ground.Build(1, PowerStation, 10, 4), Own.Buildings[2]);
        Assert.Empty(ground.Log.Lines);
    }

    /// <summary>
    /// The first row walks left into the building ground from 32 to 31, the second walks right out
    /// of it from 31 to 32.
    /// </summary>
    [Theory]
    [InlineData(32, 31, 24, 0)]
    [InlineData(31, 32, 36, 180)]
    public void Units_make_room_for_a_building(int from, int stepsInto, int to, short orient)
    {
        var resting = ground.Create(1, Tank, 30, 30);
        // 29,29 lies just outside the ground of cells 30 to 31, touching it at the corner, so the
        // loop over those cells does not visit it.
        var onCorner = ground.Create(1, Rifleman, 29, 29);
        UnitAct.cleanUnitFromMap(Battle, onCorner);
        UnitAct.teleportUnit(Battle, onCorner, 29, 29, true);
        var walking = ground.Create(1, Tank, from, 31);
        walking.Orient = orient;
        ground.Send(walking, to, 31);
        ground.Run(1);
        PathAct.checkNextCellAndDummy(Battle, walking);
        // While a unit moves, its dummy holds the cell it is stepping into. Both the cell it
        // leaves and the one it enters matter to the building.
        Assert.Same(walking.Dummy, Battle.Map.Cells[31][stepsInto].Dynamic);

        // Both lists are filled by the checks before the building is placed and used by
        // clearUnitsAfterBuSet afterwards, so the order of these calls matters.
        var units = new List<Unit>();
        var jumps = new List<Unit>();
        var type = ground.BuildingType(1, PowerStation);
        for (var x = 30; x < 32; x++)
        {
            for (var y = 30; y < 32; y++)
                Assert.True(BuildingAct.checkCellForUnit(Battle, Battle.Map.Cells[y][x], units, jumps, true));
        }

        BuildingAct.checkCrosscellsForUnits(Battle, 30, 30, type, units, jumps);
        var station = ground.Build(1, PowerStation, 30, 30);
        BuildingAct.clearUnitsAfterBuSet(Battle, 30, 30, type, units, jumps);

        Unit[] all = [resting, onCorner, walking];
        Assert.All(all, un => Assert.False(BuildingAct.unitUnderBuilding(un, 30, 30, type, false)));
        Assert.All(all, un => Assert.Same(un, UnitAct.getUnitCell(Battle, un).Dynamic));
        // Both rows end at 32,31: the tank stepping in is put back, the one stepping out is put
        // forward.
        Assert.Equal((32, 31), (walking.X, walking.Y));
        // The same check that allowed the cell before refuses it now that the building stands
        // there.
        Assert.False(BuildingAct.checkCellForUnit(Battle, Battle.Map.Cells[30][30], units, jumps, true));
        // Being moved aside does not cost the tank its order; it still arrives.
        ground.RunUntil(() => walking.X == to && walking.Y == 31, 300);
        Assert.Same(station, Battle.Map.Cells[31][31].Dynamic);
        Assert.Empty(ground.Log.Lines);
    }

    [Fact]
    public void The_allies_of_a_fallen_headquarters_share_its_gold_once()
    {
        var allies = new[] { TestBattle.CreateSide(3), TestBattle.CreateSide(5), TestBattle.CreateSide(7) };
        foreach (var ally in allies)
            Battle.Alliances[0].Sides.Add(ally);
        // A side that has already failed gets no share, so 900 is split in two and not in three.
        allies[2].Fail = true;
        Own.Gold = 900;
        var second = ground.Build(1, Headquarters, 12, 4);

        ground.Destroy(Own.Buildings[0]);
        Assert.Equal([450, 450, 0], allies.Select(ally => ally.Gold));
        Assert.True(Own.Fail);

        ground.Destroy(second);
        // The fallen side's own 900 is left as it was, and the second headquarters pays out
        // nothing more.
        Assert.Equal([900, 450, 450, 0], Battle.Alliances[0].Sides.Select(side => side.Gold));
    }

    /// <summary>
    /// The exit is two x,y pairs for a building 3 cells wide. 270 leaves them alone and 180 swaps x
    /// and y. 90 mirrors y as 2 - y, so 3 becomes -1 and 4 becomes -2; 0 swaps and then mirrors x.
    /// </summary>
    [Theory]
    [InlineData(0, new sbyte[] { -1, 1, -2, 1 })]
    [InlineData(90, new sbyte[] { 1, -1, 1, -2 })]
    [InlineData(180, new sbyte[] { 3, 1, 4, 1 })]
    [InlineData(270, new sbyte[] { 1, 3, 1, 4 })]
    public void Exits_turn_with_their_building(int angle, sbyte[] expected) =>
        Assert.Equal(expected, BuildingAct.transformExit([1, 3, 1, 4], 3, angle));

    [Fact]
    public void A_wall_keeps_a_unit_out_until_it_is_shot_down()
    {
        // The walls fill column 20 from the top edge to the bottom, so there is no way round them.
        var walls = Enumerable.Range(0, 62).Select(y => BuildWall(2, 20, y)).ToArray();
        ground.Run(4);
        var tank = ground.Create(1, Tank, 17, 10);
        ground.Send(tank, 25, 10);

        ground.RunUntil(() => walls.Any(wall => wall.Life < 0), 1500);
        Assert.True(tank.X < 20);
        var fallen = walls.First(wall => wall.Life < 0);
        // The limit of 31 covers the 30 ticks a wreck stays.
        ground.RunUntil(() => fallen.Life == 0, 31);
        Assert.Null(Battle.Map.Cells[fallen.Y][20].Dynamic);
        Assert.NotNull(Battle.Map.Cells[fallen.Y][20].Crosscell.Dynamic);
        ground.Run(1);
        // The cell is freed when life reaches zero; the list of walls is checked one tick later.
        Assert.Equal(61, Battle.Sides[2].Walls.Count);

        // The order is given again now that there is a gap to pass.
        ground.Send(tank, 25, 10);
        ground.RunUntil(() => tank.X > 20, 500);
    }

    /// <summary>
    /// The constant is written with its class because Wall is also the type returned here.
    /// </summary>
    private Wall BuildWall(int side, int x, int y) => WallAct.createWall(
        Battle, Battle.Sides[side], ground.BuildingType(side, BuildingGround.Wall), x, y, Building.STATE_ACTIVE, 0, false, 0);

    private void AssertFree(int left, int top, int right, int bottom)
    {
        for (var x = left; x <= right; x++)
        {
            for (var y = top; y <= bottom; y++)
            {
                // The cell and its crosscell hold their occupants separately, so both have to be
                // empty.
                Assert.Null(Battle.Map.Cells[y][x].Dynamic);
                Assert.Null(Battle.Map.Cells[y][x].Crosscell.Dynamic);
            }
        }
    }
}
