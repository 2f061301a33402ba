/*
 * Runs whole ticks on a Front and watches how a TroopCute waiting in the side's TroopsCute list
 * turns into units on the map. Each test queues a drop through Drop, adjusts it before the first
 * tick, and then reads Units, which is filtered anew at every access. The tests cover the spacing
 * between units, the cases where the rest lands at once, and what landed units do next.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

public class DropTests
{
    private const int Rifleman = 30, Tank = 32, Bomber = 37, Headquarters = 1;

    private readonly Front front = new();

    private BattleSide Side => front.Battle.Sides[1];

    private List<Unit> Units => Side.Units.Where(un => un != null).ToList();

    [Fact]
    public void ADropLandsUnitByUnitAndWalksToItsGoal()
    {
        var pick = new QuestDynamics { Incomplete = true, Pick = new GAICommandPickUnits { Base = -1, Amount = 2 } };
        // The pick wants two units while three land, so it is complete once it holds two of them.
        var drop = Drop((Rifleman, 2), (Tank, 1));
        (drop.Dx, drop.Dy, drop.Innerdelay, drop.Picks) = (30, 30, 5, [pick]);

        front.Run(1);
        Assert.Single(Units);
        // With an Innerdelay of 5 there is still one unit after six ticks; twenty more are enough
        // for the other two.
        front.Run(5);
        Assert.Single(Units);
        front.Run(20);

        // The remainder by 1000 strips the offset from the type id, leaving the bare numbers used
        // in Drop.
        Assert.Equal([Rifleman, Rifleman, Tank], Units.Select(un => un.UnType.Id % 1000));
        Assert.Empty(Side.TroopsCute);
        Assert.Equal((false, 2), (pick.Incomplete, pick.Units.Count));
        front.Run(400);
        Assert.All(Units, un => Assert.InRange(Math.Max(Math.Abs(un.X - 30), Math.Abs(un.Y - 30)), 0, 2));
    }

    /// <summary>
    /// The three cases are an area covered by a building, an area of size zero, and one that starts
    /// left of the map.
    /// </summary>
    [Theory]
    [InlineData(10, 10, 2, true)]
    [InlineData(10, 10, 0, false)]
    [InlineData(-3, 10, 2, false)]
    public void ABlockedDropLandsAtOnce(int x, int y, int size, bool builtOver)
    {
        if (builtOver)
            front.Build(2, Headquarters + 100, x, y);
        var drop = Drop((Rifleman, 5));
        (drop.X, drop.Y, drop.W, drop.H) = (x, y, size, size);

        front.Run(1);

        Assert.Equal(5, Units.Count);
        Assert.Empty(Side.TroopsCute);
    }

    [Fact]
    public void ADropThatFightsLandsAtOnce()
    {
        // A delay of 200 is longer than the 60 ticks allowed below, so the five units that follow
        // the first shot cannot have come by waiting.
        Drop((Tank, 6)).Innerdelay = 200;
        front.CreateTarget(2, Tank + 100, 14, 12);

        front.RunUntil(() => front.View.Shots.Count > 0, 60);
        Assert.Single(Units);
        front.Run(1);

        Assert.Equal(6, Units.Count);
    }

    [Fact]
    public void DroppedUnitsFollowTheCaravanAndBombersClearItsWay()
    {
        var route = new GAICommandRoute
        {
            Type = GAICommandRoute.ROUTE_TYPE_LAND, Speed = 9, Coordinates = [new() { X = 30, Y = 10 }, new() { X = 30, Y = 40 }],
        };
        var caravan = new GAIAttackInfo { Route = route, Units = [], UnitsToFollow = [] };
        front.Battle.Caravans[route] = [];
        var bomber = front.Type(1, Bomber);
        // Keeps only the first shot tick, which leaves each weapon a single bomb and so no spread
        // between bombs.
        foreach (var weapon in bomber.States[0].Weapons)
            weapon.ShotTick = [weapon.ShotTick[0]];
        Drop((Tank, 1), (Bomber, 1)).Caravan = caravan;

        front.Run(2);

        var tank = Units[0];
        Assert.Equal((1, caravan, 9), (caravan.Count, tank.Attack, tank.SpeedCurr));
        Assert.Equal([tank], front.Battle.Caravans[route]);
        Assert.Equal([tank], caravan.UnitsToFollow);
        // The bomber aims at the first route point, cell (30, 10), which is (3000, 1000) at 100
        // pixels a cell.
        Assert.Equal((3000, 1000, 0, 0), (Units[1].ObjXPix, Units[1].ObjYPix, Units[1].BombDx, Units[1].BombDy));
        Assert.IsType<EmptyTarget>(Units[1].Obj);
    }

    private TroopCute Drop(params (int Type, int Count)[] units)
    {
        var drop = new TroopCute
        {
            X = 10, Y = 10, W = 3, H = 3, Dx = -1, Orient = 0, UnitsCreated = [],
            Units = [.. units.Select(unit => new GAIUnitSet { Type = unit.Type, Count = unit.Count })],
        };
        Side.TroopsCute.Add(drop);
        return drop;
    }
}
