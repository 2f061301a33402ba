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
        var counter = new Counter { BuUn = GAICommandCounter.COUNTER_BU_CONSTR, Type = Counter.TYPE_EXACT, Subtype = PowerStation };
        Own.Counters.Add(1, counter);
        var station = ground.Build(1, PowerStation, 10, 4, false);
        var levels = station.BuType.Levels;

        Assert.Equal(levels[0].TimeConstr, ground.RunUntil(() => station.State == Building.STATE_ACTIVE, 500));
        Assert.Equal((1, 0), (Own.BuContrib[levels[0].Kind], Own.BuContrib[levels[1].Kind]));
        Assert.Equal((1, 1), (counter.getAmountVersionable(Battle), Own.StatBuildingsConstr));

        station.Life /= 2;
        station.RegenerateNextTick = int.MaxValue;
        (station.State, station.TickConstr) = (Building.STATE_UPGRADE, 0);
        Assert.Equal(levels[1].TimeConstr, ground.RunUntil(() => station.State == Building.STATE_ACTIVE, 500));
        Assert.Equal((1, levels[1].Life / 2), (station.Upg, station.Life));
        Assert.Equal((1, 1), (Own.BuContrib[levels[0].Kind], Own.BuContrib[levels[1].Kind]));

        station.Repair = new BuildingRepair { Hp = 100, Tick = 3 };
        ground.Run(2);
        Assert.Equal(levels[1].Life / 2 + 66, station.Life);
        ground.Run(1);
        Assert.Equal(levels[1].Life / 2 + 100, station.Life);
        Assert.Null(station.Repair);

        ground.Destroy(station);
        Assert.Equal((0, 0), (Own.BuContrib[levels[0].Kind], Own.BuContrib[levels[1].Kind]));
        ground.Run(29);
        Assert.Same(station, Battle.Map.Cells[5][11].Dynamic);
        ground.Run(1);
        AssertFree(9, 3, 12, 6);
        Assert.Equal((0, 1, 2), (station.Life, Own.BuCount, Battle.Dynamics.Count));
        Assert.Same(Own.Buildings[1], ground.Build(1, PowerStation, 10, 4));
        Assert.Empty(ground.Log.Lines);
    }

    [Fact]
    public void Units_make_room_for_a_building()
    {
        var resting = ground.Create(1, Tank, 11, 5);
        var onCorner = ground.Create(1, Rifleman, 9, 3);
        UnitAct.cleanUnitFromMap(Battle, onCorner);
        UnitAct.teleportUnit(Battle, onCorner, 9, 3, true);
        var coming = Send(14, 5, 4, 5);
        var leaving = Send(10, 4, 10, 0);
        ground.RunUntil(() => (coming.Flag & Unit.FLAG_NEXT_CELL) != 0 && coming.NextX == 11, 200);
        var units = new List<Unit>();
        var jumps = new List<Unit>();
        var type = ground.BuildingType(1, PowerStation);
        for (var x = 10; x < 12; x++)
        {
            for (var y = 4; y < 6; y++)
                Assert.True(BuildingAct.checkCellForUnit(Battle, Battle.Map.Cells[y][x], units, jumps, true));
        }

        BuildingAct.checkCrosscellsForUnits(Battle, 10, 4, type, units, jumps);
        Assert.Contains(onCorner, units);

        var station = ground.Build(1, PowerStation, 10, 4);
        BuildingAct.clearUnitsAfterBuSet(Battle, 10, 4, type, units, jumps);

        Unit[] all = [resting, onCorner, coming, leaving];
        Assert.All(all, un => Assert.False(BuildingAct.unitUnderBuilding(un, 10, 4, type, false)));
        Assert.All(all, un => Assert.Same(un, UnitAct.getUnitCell(Battle, un).Dynamic));
        ground.RunUntil(() => coming is { X: 4, Y: 5 }, 300);
        Assert.Same(station, Battle.Map.Cells[4][10].Dynamic);
        Assert.False(BuildingAct.checkCellForUnit(Battle, Battle.Map.Cells[4][10], units, jumps, true));
    }

    [Fact]
    public void The_allies_of_a_fallen_headquarters_share_its_gold_once()
    {
        var allies = new[] { TestBattle.CreateSide(3), TestBattle.CreateSide(5), TestBattle.CreateSide(7) };
        foreach (var ally in allies)
            Battle.Alliances[0].Sides.Add(ally);
        allies[2].Fail = true;
        Own.Gold = 900;
        var second = ground.Build(1, Headquarters, 12, 4);

        ground.Destroy(Own.Buildings[0]);
        Assert.Equal([450, 450, 0], allies.Select(ally => ally.Gold));
        Assert.True(Own.Fail);

        ground.Destroy(second);
        Assert.Equal([900, 450, 450, 0], Battle.Alliances[0].Sides.Select(side => side.Gold));
    }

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
        var walls = Enumerable.Range(0, 62).Select(y => BuildWall(2, 20, y)).ToArray();
        ground.Run(4);
        var tank = ground.Create(1, Tank, 17, 10);
        UnitAct.setUnObjXY(Battle, tank, 25, 10);

        ground.RunUntil(() => walls.Any(wall => wall.Life < 0), 1500);
        Assert.Equal(tank.X < 20, true);
        var fallen = walls.First(wall => wall.Life < 0);
        ground.RunUntil(() => fallen.Life == 0, 31);
        Assert.Null(Battle.Map.Cells[fallen.Y][20].Dynamic);
        Assert.NotNull(Battle.Map.Cells[fallen.Y][20].Crosscell.Dynamic);
        ground.Run(1);
        Assert.Equal(61, Battle.Sides[2].Walls.Count);

        UnitAct.setUnObjXY(Battle, tank, 25, 10);
        ground.RunUntil(() => tank.X > 20, 500);
    }

    private Wall BuildWall(int side, int x, int y) => WallAct.createWall(
        Battle, Battle.Sides[side], ground.BuildingType(side, BuildingGround.Wall), x, y, Building.STATE_ACTIVE, 0, false, 0);

    private Unit Send(int x, int y, int toX, int toY)
    {
        var un = ground.Create(1, Rifleman, x, y);
        UnitAct.setUnObjXY(Battle, un, toX, toY);
        return un;
    }

    private void AssertFree(int left, int top, int right, int bottom)
    {
        for (var x = left; x <= right; x++)
        {
            for (var y = top; y <= bottom; y++)
            {
                Assert.Null(Battle.Map.Cells[y][x].Dynamic);
                Assert.Null(Battle.Map.Cells[y][x].Crosscell.Dynamic);
            }
        }
    }
}
