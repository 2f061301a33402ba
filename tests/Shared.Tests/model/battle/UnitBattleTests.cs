/*
 * Plays out whole actions of single units: chasing, finding a way, deploying, flying, landing and
 * jumping. Each test sets up a Front, places units by side, type and cell, gives orders through
 * Send or UnitAct, and lets the battle run for a fixed time or until a condition holds. RunUntil
 * takes a limit, so how long an action takes is part of the check. The shots noted by front.View
 * tell who fired at whom. Tests that change a unit type do so before they create the unit, and
 * call init again where states were added.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.flight;

namespace Shared.Tests.model.battle;

public class UnitBattleTests
{
    private const int Scout = 131, Tank = 32, Gun = 34, Helicopter = 35, Bomber = 37, Truck = 139, Rifleman = 30;

    [Fact]
    public void AUnitChasesItsEnemyWithItsFriendsAndGoesBackToItsPost()
    {
        var front = new Front();
        var tank = front.Create(1, Tank, 10, 10);
        var friend = front.Create(1, Tank, 8, 12);
        var enemy = front.CreateTarget(2, Scout, 18, 10);

        front.RunUntil(() => enemy.Life <= 0, 400);

        Assert.True(tank.X > 10);
        // Sorting by Id makes the order of firing irrelevant; what counts is that both units
        // joined in, though only one of them needs to have seen the enemy first.
        Assert.Equal([tank, friend], front.View.Shots.Select(shot => shot.By).Distinct().OrderBy(unit => unit.Id));
        Assert.All(front.View.Shots, shot => Assert.Same(enemy, shot.At));

        front.Run(200);

        Assert.Null(tank.Obj);
        Assert.Equal((10, 10, 8, 12), (tank.X, tank.Y, friend.X, friend.Y));
        Assert.False(tank.Moving);
    }

    [Fact]
    public void AUnitFindsItsWayRoundTheRocksBesideIt()
    {
        // The rocks fill column 11 from row 5 to row 15, right beside the tank, so the straight
        // way along row 10 is closed and the tank must go round an end.
        var front = new Front([.. Enumerable.Range(5, 11).Select(y => (11, y))]);
        var tank = front.Create(1, Tank, 10, 10);

        front.Run(5);
        front.Send(tank, 16, 10);

        front.RunUntil(() => (tank.X, tank.Y) == (16, 10), 250);
    }

    [Fact]
    public void AGunDeploysForWhatOthersSeeAndThenFires()
    {
        var front = new Front();
        var gun = front.Create(1, Gun, 10, 10);
        var target = front.CreateTarget(2, Truck, 21, 10);
        // The truck is 11 cells away and nobody sees it, so the gun neither takes a target nor
        // deploys.
        front.Run(50);
        Assert.Equal((null, 0), (gun.Obj, gun.State));

        // This unit stands 6 cells from the truck and sees it for the gun, which deploys (State 1)
        // without leaving its cell.
        front.CreateTarget(1, 31, 15, 10);
        front.RunUntil(() => target.Life < target.UnType.Life, 200);

        Assert.Equal((1, 10, 10), (gun.State, gun.X, gun.Y));
        Assert.Equal((gun, target), front.View.Shots[0]);
    }

    [Fact]
    public void AntiAirOfTheComputerFiresOnWithoutASpecialMode()
    {
        var front = new Front();
        front.Battle.Sides[1].PlayerType = BattleSide.PLAYER_TYPE_BOT_OPEN;
        var flak = front.Create(1, UnitType.UNIT_ID_TYPHOON, 10, 10);
        front.CreateTarget(2, 135, 15, 10);

        front.RunUntil(() => front.View.Shots.Count == 3, 200);

        Assert.Equal((0, 0), (flak.State, flak.Flag));
    }

    [Fact]
    public void AChangeOfModeIsTakenBackWhenItIsDone()
    {
        var front = new Front();
        var gun = front.Create(1, Gun, 10, 10);
        front.Send(gun, 20, 10);
        front.Run(25);

        UnitAct.giveSiegeModeCommand(front.Battle, gun, UnitStateSpecType.SPEC_TO_SIEGE);
        front.Run(5);
        UnitAct.giveSiegeModeCommand(front.Battle, gun, UnitStateSpecType.SPEC_FROM_SIEGE);
        // The order is given twice on purpose: the repeat must not leave a further change waiting,
        // which the zero Flag at the end confirms.
        UnitAct.giveSiegeModeCommand(front.Battle, gun, UnitStateSpecType.SPEC_FROM_SIEGE);

        front.RunUntil(() => gun.State == 1, 60);
        // The running change is completed first, and the way back starts at once, so it takes no
        // longer than TickFromSpec and one more.
        front.RunUntil(() => gun.State == 0, gun.UnType.TickFromSpec + 1);
        front.Run(100);
        Assert.Equal((0, 0), (gun.State, gun.Flag));
        // The gun was on its way to column 20; the changes of mode have ended that march, and it
        // stays where it stopped.
        Assert.InRange(gun.X, 11, 14);
    }

    [Fact]
    public void ABomberFliesItsRouteAndComesHome()
    {
        var front = new Front();
        var battle = front.Battle;
        var airportType = battle.Sides[1].BuTypes.Values.First(type => type.Type == BuildingType.BU_TYPE_AIRPORT);
        var airport = TestBattle.AddBuilding(battle, 1, airportType, 4, 4);
        var slot = new AirportSlot { Bu = airport, X = 50, Y = 50, Orient = 270 };
        (airport.VisibleUntilTick, airport.MinesChecked, airport.AirportSlots) = (new int[2], true, [slot]);
        // Cell 5 with an offset of -50 is 5 * 100 - 50 = 450, the same point as cell 4 of the
        // airport plus the slot's 50. State 1 with ground occupation means parked.
        var bomber = UnitAct.createUnit(
            battle, null, battle.Sides[1], front.Type(1, Bomber), 5, 5, false, 0, false, 270, null);
        (bomber.Airport, bomber.AirportSlot, slot.Un) = (airport, slot, bomber);
        (bomber.Dx, bomber.Dy, bomber.State, bomber.Occupation) = (-50, -50, 1, Unit.OCCUPATION_GROUND);
        var target = front.CreateTarget(2, Truck, 30, 20);
        // The count starts from 0 here so that the 1 seen after take-off is the bomber's own.
        battle.Alliances[1].HashAir[0][0] = 0;

        bomber.calcObjWithClose(new EmptyTarget { X = 29, Y = 20 });
        (bomber.ObjXPix, bomber.ObjYPix, bomber.BombDx) = (2900, 2000, 60);
        UnitAct.setUnObjXY(battle, bomber, 29, 20);
        bomber.FlightMap.FlightMode = FlightMap.FLIGHT_MODE_MISSION;
        // The run goes from 2900 to 3140 with bombs 60 apart, which makes five: 2900, 2960, 3020,
        // 3080 and 3140. The truck in cell 30 lies under it.
        bomber.OrientDest = FlightAct.buildBomberMainSegments(battle, bomber, 2900, 2000, 3140, 2000, true);

        front.RunUntil(() => bomber.State == 0, 50);
        Assert.Equal((Unit.OCCUPATION_AIR_BOMBER, 1), (bomber.Occupation, battle.Alliances[1].HashAir[0][0]));
        front.RunUntil(() => target.Life < target.UnType.Life, 200);
        front.RunUntil(() => bomber.State == 1, 400);

        Assert.Equal((450, 450, Unit.OCCUPATION_GROUND), (bomber.XLogic, bomber.YLogic, bomber.Occupation));
        // The bomber was counted in the air while it flew, and landing must take that away in
        // whichever square it was last counted.
        Assert.All(battle.Alliances[1].HashAir, row => Assert.All(row, count => Assert.Equal(0, count)));
        // The aim point moves on by 60 with each of the five bombs, 300 in total.
        Assert.Equal(5 * 60, bomber.ObjXPix - 2900);
    }

    [Fact]
    public void ASniperLiesDownToShootAndGetsUpToGo()
    {
        var front = new Front();
        var type = front.Type(1, Rifleman);
        type.Spec = UnitType.SPEC_SNIPER;
        (type.TickToSpec, type.TickFromSpec) = (10, 10);
        type.States.Add(front.Type(1, 41).States[0]);
        // The lying state is the very object used by type 41, so that type loses the flag too.
        // Without SPEC_MOVABLE the sniper has to get up before it can go.
        type.States[1].Spec &= ~UnitStateSpecType.SPEC_MOVABLE;
        type.init();
        var sniper = front.Create(1, Rifleman, 10, 10);

        // No order is needed: a sniper at rest lies down by itself, and does so again after
        // arriving.
        front.RunUntil(() => sniper.State == 1, 15);
        front.Send(sniper, 15, 10);
        front.RunUntil(() => sniper.State == 0, 20);
        front.RunUntil(() => sniper.State == 1, 120);

        Assert.Equal((15, 10), (sniper.X, sniper.Y));
        var enemy = front.CreateTarget(2, Truck, 19, 10);
        front.RunUntil(() => enemy.Life < enemy.UnType.Life, 60);
        Assert.Equal((1, 15), (sniper.State, sniper.X));
    }

    [Fact]
    public void AHelicopterLandsWhereItArrivesAndLeavesTheAirFreeWhenItDies()
    {
        var front = new Front();
        var type = front.Type(1, Helicopter);
        type.Spec = UnitType.SPEC_AIR;
        (type.TickToSpec, type.TickFromSpec) = (5, 5);
        type.States.Add(front.Type(1, Tank).States[0]);
        type.init();
        var helicopter = front.Create(1, Helicopter, 10, 10);

        front.RunUntil(() => helicopter.State == 1, 20);
        front.Send(helicopter, 14, 10);
        front.RunUntil(() => helicopter.State == 0, 20);
        Assert.Equal(Unit.OCCUPATION_AIR_HELICOPTER, helicopter.Occupation);
        front.RunUntil(() => helicopter.State == 1, 100);
        Assert.Equal((14, 10, Unit.OCCUPATION_GROUND), (helicopter.X, helicopter.Y, helicopter.Occupation));

        // It is hit while landed, yet the check covers the Air entry of the whole map, so neither
        // the flight nor the dying may leave one behind.
        UnitAct.startUnitDying(front.Battle, helicopter, WeaponType.SHELL_CATEGORY_BULLET, null, null);
        front.RunUntil(() => helicopter.Life == 0, 100);

        Assert.All(front.Battle.Map.Cells, row => Assert.All(row, cell => Assert.Null(cell.Air)));
    }

    [Theory]
    [InlineData(10, 5)]
    [InlineData(30, 8)]
    public void AJumperLeapsTowardsItsEnemyAsFarAsItsEnergyLasts(short energy, int reach)
    {
        var front = new Front();
        var type = front.Type(1, Rifleman);
        (type.States[0].Sight, type.States[0].JumpDist, type.States[0].EnWaste, type.States[0].EnMax) = (12, 8, 2, energy);
        var jumper = front.Create(1, Rifleman, 10, 10);
        var enemy = front.CreateTarget(2, Truck, 22, 10);
        UnitAct.setEnemy(front.Battle, jumper, enemy, false, false);

        front.RunUntil(() => (jumper.Flag & Unit.FLAG_JUMP) != 0, 100);
        var from = jumper.X;
        // Energy pays for energy / 2 cells and JumpDist allows 8: 10 gives 5 cells, 30 would give
        // 15 but is held to 8. The jump starts once the enemy is about that near.
        Assert.InRange(enemy.X - from, reach, reach + 2);
        // During the leap the dummy holds the next cell, so it counts as taken before the jumper
        // gets there.
        Assert.Same(jumper.Dummy, UnitAct.getUnitCellNext(front.Battle, jumper).Dynamic);
        front.RunUntil(() => (jumper.Flag & Unit.FLAG_JUMP) == 0, 60);

        Assert.InRange(jumper.X - from, reach - 1, reach);
        // The last argument is a tolerance of 2: about 0 is left of 10, and about 14 of 30.
        Assert.Equal(energy - 2 * reach, jumper.Energy, 2d);
        Assert.Null(front.Battle.Map.Cells[10][from].Dynamic);
        front.RunUntil(() => enemy.Life < enemy.UnType.Life, 200);
    }
}
