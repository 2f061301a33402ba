/*
 * Checks movement tick by tick: walking, slipping past others, jumping, speed, turning and flight.
 * For a step on the ground, Prepare turns the unit, plans a path of one cell and claims that cell;
 * Walk then calls UnitAct.walk once per tick and records where the unit is seen. Positions on
 * screen use 100 units per cell, and a speed is the number of ticks a cell takes, so a higher
 * speed is slower. The flight test instead runs whole battle ticks through BattleAct.process.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.flight;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

public class UnitMovementTests
{
    private readonly Battle battle = TestBattle.Create();

    [Fact]
    public void AUnitIsInTheNextCellFromTheFirstTickOfItsStep()
    {
        var un = Create(UnitType.UNIT_TYPE_VEHICLE, UnitType.UNIT_CATEGORY_VEHICLE, 15, 5, speed: 4, accelerate: 3);
        Prepare(un, 16, 5);

        var seen = Walk(un, 4);

        // At speed 4 an even step covers 25 per tick. The subtracted part is the lag from
        // accelerating: it grows from 18 to 37 and then stays, so the unit is still 37 short when
        // the step is over.
        Assert.Equal([1525 - 18, 1550 - 30, 1575 - 37, 1600 - 37], seen.Select(point => point.X));
        Assert.Equal((16, 0, 2), (un.X, un.StepCur, un.AccelStage));
        Assert.Same(un, battle.Map.Cells[5][16].Dynamic);
        Assert.Null(battle.Map.Cells[5][15].Dynamic);
        Assert.Null(battle.Map.Cells[5][15].CellSched);
        // Columns 15 and 16 lie in different blocks of the unit hash, so the step must also move
        // the unit from one block to the next, for its own alliance and for the enemy.
        Assert.Same(un, battle.Alliances[0].HashUnOwn[0][1]);
        Assert.Null(battle.Alliances[1].HashUnEnemy[0][0]);

        (un.Path[0][1], un.Path[1][1], un.PathLen) = (17, 5, 2);
        // The path goes on, but the next cell has not been claimed as Prepare does it, so walk
        // refuses.
        Assert.False(UnitAct.walk(battle, un));
    }

    /// <summary>
    /// The straight diagonal passes (550, 550), about 70 from the friend at (600, 500). Two units
    /// of size 20 need 40 and fit; two of size 40 need 80, so the walker has to leave the diagonal.
    /// </summary>
    [Theory]
    [InlineData(20, 0)]
    [InlineData(40, 70)]
    public void AUnitOnFootSlipsAroundAFriendAndArrivesInPlace(short size, int leastOffset)
    {
        var un = Create(UnitType.UNIT_TYPE_INFANTRY, UnitType.UNIT_CATEGORY_INFANTRY, 5, 5, speed: 10, accelerate: 0, size);
        var friend = Create(UnitType.UNIT_TYPE_INFANTRY, UnitType.UNIT_CATEGORY_INFANTRY, 6, 5, speed: 10, accelerate: 0, size);
        Prepare(un, 6, 6);

        // A straight cell takes 10 ticks at this speed and a diagonal about 1.4 times as long,
        // hence 14.
        var seen = Walk(un, 14);

        Assert.Equal((600, 600), (seen[^1].X, seen[^1].Y));
        Assert.Equal(leastOffset > 0, seen.Any(point => point.X != point.Y));
        Assert.All(seen, point => Assert.InRange(Distance(point, friend), 2 * size - 3, 200));
    }

    [Fact]
    public void OverlappingUnitsPushEachOtherAside()
    {
        var un = Create(UnitType.UNIT_TYPE_INFANTRY, UnitType.UNIT_CATEGORY_INFANTRY, 5, 5, speed: 5, accelerate: 0, 60);
        Create(UnitType.UNIT_TYPE_INFANTRY, UnitType.UNIT_CATEGORY_INFANTRY, 6, 6, speed: 5, accelerate: 0, 60);
        Prepare(un, 6, 5);

        var seen = Walk(un, 5);

        // The two sizes add up to 120. After one tick at x 520 the other unit is 128 away; at 540
        // it would be 117, so the walker is pushed aside by 10, and again at 560. At 580 the
        // distance is 122 and it keeps its line.
        Assert.Equal([500, 490, 480, 480, 470], seen.Select(point => point.Y));
    }

    [Fact]
    public void AJumpRestsFliesAndRests()
    {
        var un = Create(UnitType.UNIT_TYPE_VEHICLE, UnitType.UNIT_CATEGORY_VEHICLE, 5, 5);
        un.Side.JumpDelay = 2;
        un.JumpLength = 10;
        (un.NextX, un.NextY, un.JumpDx) = (8, 5, 300);
        un.Flag = Unit.FLAG_JUMP | Unit.FLAG_NEXT_CELL;
        var seen = new List<int>();
        while ((un.Flag & Unit.FLAG_JUMP) != 0)
        {
            UnitAct.jump(battle, un);
            seen.Add(un.XVisual);
        }

        // The JumpLength of 10 includes a JumpDelay of 2 at either end. That leaves 6 ticks of
        // flight for 300, or 50 per tick.
        Assert.Equal([500, 500, 550, 600, 650, 700, 750, 800, 800, 800], seen);
        Assert.Same(un, battle.Map.Cells[5][8].Dynamic);
        Assert.Null(battle.Map.Cells[5][5].Dynamic);
    }

    /// <summary>
    /// Forest adds 3 and mine detecting 4; with both, the result is 10 and not 13. A group or route
    /// speed counts only if it is slower than the unit's own, so a group at 5 leaves 6 as it is.
    /// </summary>
    [Theory]
    [InlineData(6, false, Unit.TASK_WAIT, 0, 0, 6)]
    [InlineData(6, true, Unit.TASK_WAIT, 0, 0, 9)]
    [InlineData(6, true, Unit.TASK_MINE_DETECTING, 0, 0, 10)]
    [InlineData(6, false, Unit.TASK_WAIT, 8, 0, 8)]
    [InlineData(6, false, Unit.TASK_WAIT, 5, 0, 6)]
    [InlineData(6, false, Unit.TASK_WAIT, 0, 12, 12)]
    public void GroupTaskAndTerrainSlowAUnitDown(sbyte speed, bool forest, sbyte task, sbyte group, sbyte route, int expected)
    {
        var un = Create(UnitType.UNIT_TYPE_VEHICLE, UnitType.UNIT_CATEGORY_VEHICLE, 5, 5, speed);
        un.Side.ForestSpeedDecr = 3;
        un.UnType.DemineSpeedReduce = 4;
        un.Task = task;
        un.SameSpeed = group == 0 ? null : new SameSpeed(group, null);
        un.Attack = new GAIAttackInfo { Route = new GAICommandRoute { Speed = route } };

        Assert.Equal(expected, UnitAct.calcUnitSpeed(battle, un, forest));
    }

    [Fact]
    public void AWeaponWithoutAPartnerTurnsWithTheBodyAndTakesItsTarget()
    {
        var un = Create(UnitType.UNIT_TYPE_MARINE, UnitType.UNIT_CATEGORY_INFANTRY, 5, 5);
        var enemy = TestBattle.AddUnit(battle, 2, un.UnType, 5, 9);
        var weapon = new Weapon { WeType = new WeaponType { RotateDiap = 60, RotateSpeed = 10, Aiming = 1 } };
        un.Weapons = [weapon];
        un.calcObjWithClose(enemy);
        un.Undergo = 1000000;
        un.OrientDest = 90;

        for (var i = 0; i < 2; i++)
            UnitAct.rotate(battle, un, 0);
        // The body turns 45 per call and the weapon only 10 by itself, so after two calls the
        // weapon can be at 90 only because the body carried it.
        Assert.Equal((90, 90), (un.Orient, weapon.Orient));
        Assert.Same(enemy, weapon.Obj);

        (weapon.Orient, weapon.OrientDest) = (60, 90);
        UnitAct.rotate(battle, un, 1);
        // With the body at rest the weapon turns alone, by one RotateSpeed from 60 to 70.
        Assert.Equal(70, weapon.Orient);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void APlaneOfTheFactoryFliesHomeOrAway(bool hasHome)
    {
        var state = new UnitStateType { Speed = 5, Rotate = 8, Flight = 25, FlightRadius = 300, Altitude = 600, Pass = 31, DieTime = 10 };
        var type = TestBattle.CreateType(UnitType.UNIT_TYPE_FIGHTER, UnitType.UNIT_CATEGORY_AIRCRAFT, state, state);
        var factory = TestBattle.AddBuilding(battle, 1, TestBattle.CreateBuildingType(BuildingType.BU_TYPE_AIR_FACTORY, 2, 2), 5, 5);
        var airport = TestBattle.AddBuilding(battle, 1, TestBattle.CreateBuildingType(BuildingType.BU_TYPE_AIRPORT, 3, 3), 25, 20);
        factory.Angle = 45;
        type.TickToSpec = 20;
        battle.Sides[1].FlightAccelerateLen = 10;
        var plane = UnitAct.createUnit(battle, factory, battle.Sides[1], type, 6, 6, false, 0, false, -1, null);
        Assert.Equal((45, 0), (plane.Orient, plane.FlightMap.FlightMode));
        if (hasHome)
        {
            plane.Airport = airport;
            // The slot's position is relative to the airport's corner: 25 * 100 + 150 = 2650 and
            // 20 * 100 + 50 = 2050, where the plane must come to rest.
            plane.AirportSlot = new AirportSlot { Bu = airport, X = 150, Y = 50, Orient = 90, Un = plane };
        }
        else
        {
            plane.FlightMap.FlightMode = FlightMap.FLIGHT_MODE_AWAY;
        }

        // Ends early once the plane is erased, which is the expected outcome for the one sent
        // away.
        for (var i = 0; i < 400 && plane.Life != 0; i++)
            BattleAct.process(battle);

        Assert.Equal(hasHome ? (1, 100) : (0, 0), (plane.State, plane.Life));
        if (hasHome)
            Assert.Equal((2650, 2050, 90), (plane.XLogic, plane.YLogic, plane.Orient));
    }

    private Unit Create(
        sbyte type, sbyte category, int x, int y, sbyte speed = 5, sbyte accelerate = 1, short size = 20)
    {
        var state = new UnitStateType
        {
            Pass = 1, Speed = speed, Accelerate = accelerate, Size = size, Moving = true, Rotate = 45, WeaponImmobile = -1,
        };
        return UnitAct.createUnit(
            battle, null, battle.Sides[1], TestBattle.CreateType(type, category, state), x, y, true, 0, true, 0, null);
    }

    /// <summary>Lets the unit face a neighbouring cell and claim it.</summary>
    private void Prepare(Unit un, int x, int y)
    {
        un.Orient = un.OrientDest = CheckAndCalc.calcOrient(battle.MiscData, x - un.X, y - un.Y);
        UnitAct.setUnObjXY(battle, un, x, y);
        PathAct.calcOptimizedPath(battle, un);
        Assert.Equal((1, x, y), (un.PathLen, un.Path[0][0], un.Path[1][0]));
        // The result 0 means that the cell was free and is now claimed, which walk depends on.
        Assert.Equal(0, PathAct.checkNextCellAndDummy(battle, un));
    }

    private List<Offset> Walk(Unit un, int ticks)
    {
        var seen = new List<Offset>();
        for (var i = 0; i < ticks; i++, battle.GlobalTick++)
        {
            Assert.True(UnitAct.walk(battle, un));
            seen.Add(new Offset(un.XVisual, un.YVisual));
        }

        return seen;
    }

    private static int Distance(Offset point, Unit other) =>
        (int)Math.Sqrt(Math.Pow(point.X - other.XVisual, 2) + Math.Pow(point.Y - other.YVisual, 2));
}
