/*
 * Checks the decisions units make: which target to take, when to deploy, when a group moves on,
 * and which weapon fires. Some tests call one UnitAct method directly on a prepared situation,
 * setting by hand what the running battle would fill in, such as Visible, HashBuEnemy or weapon
 * ticks. Others let the Front run until the decision shows. The units are created after their
 * types are changed.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.flight;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

public class UnitChoiceTests
{
    private const int Rifleman = 130, Scout = 31, Tank = 32, Fighter = 36, Helicopter = 135;

    private readonly Front front = new();

    private Battle Battle => front.Battle;

    [Theory]
    [InlineData(Tank, Rifleman, BuildingType.BU_TYPE_AIR_DEFENCE, false)]
    [InlineData(Tank, Rifleman, BuildingType.BU_TYPE_HQ, false)]
    [InlineData(Tank, Rifleman, 14, true)]
    [InlineData(Tank, 132, 14, false)]
    [InlineData(UnitType.UNIT_ID_ZEUS, Helicopter, BuildingType.BU_TYPE_HQ, true)]
    public void BunkersGoBeforeTargetsThatTheWeaponHardlyHurts(int type, int enemyType, int buildingType, bool attacksBuilding)
    {
        var tankType = front.Type(1, Tank);
        tankType.Id = type;
        tankType.States[0].Aiming |= 1 << Unit.OCCUPATION_AIR_HELICOPTER;
        // Heavy armour comes first and light last, so a rifleman is a poor target and building
        // type 14 is taken instead, while unit 132 is not passed over. Air defence and
        // headquarters do not draw the tank from the rifleman, but the Zeus prefers even a
        // headquarters to a helicopter.
        tankType.States[0].DamagePriority = [2, 1, 0];
        var tank = front.Create(1, Tank, 10, 10);
        var enemy = front.Create(2, enemyType, 12, 10);
        var building = TestBattle.AddBuilding(
            Battle, 2, Battle.Sides[2].BuTypes.Values.First(type => type.Type == buildingType), 14, 9);
        // checkEnemy finds buildings through this table and units through Visible, so both have to
        // be filled before the call.
        Battle.Alliances[0].HashBuEnemy[0][0] = building;
        enemy.Visible[0] = true;

        UnitAct.checkEnemy(Battle, tank, 0);

        Assert.Same(attacksBuilding ? building : enemy, tank.Obj);
        if (attacksBuilding)
            Assert.Equal((14, 10), (tank.ObjX, tank.ObjY));
    }

    [Theory]
    [InlineData(1300, true)]
    [InlineData(1301, false)]
    public void TheComputerDeploysOnlyForACrowd(int siegeHp, bool deploys)
    {
        var type = front.Type(1, Tank);
        type.Spec = UnitType.SPEC_SIEGE;
        // Deploying needs a second state to change to; the same object serves for both here.
        type.States.Add(type.States[0]);
        front.Type(2, Rifleman).Life = 650;
        Battle.Sides[1].SiegeHp = siegeHp;
        var gun = front.Create(1, Tank, 10, 10);
        var target = front.Create(2, Rifleman, 14, 10);
        front.Create(2, Rifleman, 19, 10).Life = 1;
        front.Create(2, Rifleman, 20, 10);
        target.Visible[0] = true;
        // The gun must have its target before verifyGAISiege is called, as the crowd is judged by
        // what stands near that target.
        UnitAct.setEnemy(Battle, gun, target, false, false);

        UnitAct.verifyGAISiege(Battle, gun);

        Assert.Equal(deploys, (gun.Flag & Unit.FLAG_MODE_CHANGE) != 0);
    }

    [Fact]
    public void AGroupGoesOnWhenMostOfItHasGathered()
    {
        var route = new GAICommandRoute
        {
            SideId = 1,
            Coordinates = [new() { X = 20, Y = 10, Gather = 1, Delay = 30 }, new() { X = 34, Y = 10 }],
        };
        var attack = new GAIAttackInfo { Route = route, Count = 5 };
        // Four scouts start together at column 8 and the slower-placed tank at column 2, so one
        // unit is still on its way when the others gather.
        var units = Enumerable.Range(0, 5).Select(i => front.Create(1, i == 4 ? Tank : Scout, i == 4 ? 2 : 8, 8 + i)).ToArray();
        foreach (var unit in units)
            (unit.Attack, unit.RoutePos) = (attack, -1);

        front.RunUntil(() => attack.Arrived == 3, 200);
        var waiting = units.First(unit => unit.RouteGatherReached);
        front.RunUntil(() => attack.Tick > 0, 200);
        // The delay begins to count once 4 of the 5 have arrived, without waiting for the tank.
        // Until it is over, units that arrived stay at position 0.
        Assert.True(attack.Arrived >= 4);
        Assert.Equal(0, waiting.RoutePos);

        // Position 2 is one past the last of the two coordinates, so the route is finished; the
        // arrival data is back at 0 by then.
        front.RunUntil(() => units.All(unit => unit.RoutePos == 2), 400);
        Assert.Equal(0, attack.ArrivedPos);

        UnitAct.removeUnitFromAttack(Battle, waiting);
        Assert.Equal((null, 4), (waiting.Attack, attack.Count));
    }

    [Theory]
    [InlineData("10 11 12 13", false, true)]
    [InlineData("10 11 13 14", false, false)]
    [InlineData("10 11 12 13", true, false)]
    public void ACaravanHasGatheredWhenItsUnitsStandInOneCrowd(string columns, bool oneMoves, bool gathered)
    {
        // Reversing the list puts the unit in column 10, the only one marked as arrived, at the
        // end. The crowd therefore has to be followed from neighbour to neighbour against the
        // order of the list.
        var units = columns.Split(' ').Select(column => front.Create(1, Scout, int.Parse(column), 10)).Reverse().ToList();
        units[^1].RouteGatherReached = true;
        units[0].Moving = oneMoves;

        // Columns 10 to 13 touch and form one crowd; the gap at 12 cuts 13 and 14 off. A single
        // moving unit is enough to spoil a crowd that is otherwise complete.
        Assert.Equal(gathered, UnitAct.checkCaravanGather(Battle, new GAIAttackInfo { Units = units }));
    }

    [Fact]
    public void AFighterDrawsItsShotsAcrossAPointOnTheGround()
    {
        var type = front.Type(1, Fighter);
        type.States[0].Weapons[0].Type = WeaponType.SHELL_TYPE_ROCKET_BOMBARD;
        Battle.Sides[1].FighterBoomDist = 100;
        var fighter = UnitAct.createUnit(Battle, null, Battle.Sides[1], type, 10, 10, false, 0, false, 0, null);
        var point = new EmptyTarget { X = 12, Y = 10, Dx = 20 };
        fighter.calcObjWithClose(point);
        UnitAct.setUnObjXY(Battle, fighter, 12, 10);
        var weapon = fighter.Weapons[0];
        weapon.Obj = point;
        fighter.FlagShoot = 1;

        // The tick is moved by hand through one whole series, so every shot of the weapon falls
        // due once.
        for (weapon.Tick = 0; weapon.Tick < weapon.WeType.ShotLength; weapon.Tick++)
            UnitAct.thinkWeapons(Battle, fighter);

        var aims = Battle.Shots.Take(Battle.ShotsTo).Select(shot => (EmptyTarget)shot.Obj);
        // A cell is 100 wide, so the point is 12 * 100 + 20 = 1220. The first shot aims 100
        // (FighterBoomDist) short of it and the second at the point itself. Only the first ShotsTo
        // entries of Shots are in use.
        Assert.Equal([1120, 1220], aims.Select(aim => 100 * aim.X + aim.Dx));
    }

    [Fact]
    public void WeaponsOfDifferentPrecedenceTakeTurns()
    {
        var type = front.Type(1, Tank);
        var second = front.Type(1, 33).States[0].Weapons[0];
        type.States[0].Weapons.Add(second);
        (type.States[0].Weapons[0].Priority, second.Priority) = (2, 1);
        type.init();
        var tank = front.Create(1, Tank, 10, 10);
        var target = front.CreateTarget(2, 139, 14, 10);

        // A Tick of 1 means a series has just begun, and below 0 the weapon is still waiting. The
        // weapon with Priority 2 opens, the other follows while the first waits, and then the
        // first fires again.
        front.RunUntil(() => tank.Weapons[0].Tick == 1, 60);
        front.RunUntil(() => tank.Weapons[1].Tick < 0, 60);
        front.RunUntil(() => tank.Weapons[1].Tick == 1, 60);

        Assert.True(tank.Weapons[0].Tick < 0);
        front.RunUntil(() => tank.Weapons[0].Tick == 1, 60);
        // The second weapon must have finished its series before the first starts anew, so their
        // shots do not overlap.
        Assert.True(tank.Weapons[1].Tick >= second.ShotLength);
        Assert.All(front.View.Shots, shot => Assert.Same(target, shot.At));
    }
}
