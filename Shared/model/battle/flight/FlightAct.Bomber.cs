using com.stonecrow.vyr.entities.battle.flight;

namespace com.stonecrow.vyr.entities.battle;

public static partial class FlightAct
{
    /// <summary>How far a bomber flies between its first two bombs; 0 when it has only one.</summary>
    internal static int bombSpacing(UnitStateType state)
    {
        short[] shots = state.Weapons[0].ShotTick;
        return shots.Length < 2 ? 0 : state.Flight * (shots[1] - shots[0]);
    }

    /// <summary>How far a bomber flies between its first and its last bomb.</summary>
    internal static int salvoLength(UnitStateType state)
    {
        short[] shots = state.Weapons[0].ShotTick;
        return shots.Length < 2 ? 0 : state.Flight * (shots[^1] - shots[0]);
    }

    /// <summary>Sends a bomber along a line. Its first bomb falls on the aim, each further one a step beyond.</summary>
    internal static void sendToBomb(
        Battle battle, Unit un, Offset aim, Offset step, Offset from, Offset to, bool fromAirport)
    {
        EmptyTarget target = UnitAct.createGroundPoint(battle, aim.X, aim.Y);
        un.ObjXPix = aim.X;
        un.ObjYPix = aim.Y;
        un.calcObjWithClose(target);
        UnitAct.setUnObjXY(battle, un, target.X, target.Y);
        un.BombDx = step.X;
        un.BombDy = step.Y;
        un.FlightMap.FlightMode = FlightMap.FLIGHT_MODE_MISSION;
        un.OrientDest = buildBomberMainSegments(battle, un, from.X, from.Y, to.X, to.Y, fromAirport);
    }

    /// <summary>
    /// Plans a bomber run: off the ground, round onto the line, along it and home again. Returns the heading of the
    /// first leg.
    /// </summary>
    public static short buildBomberMainSegments(Battle battle, Unit un, int x1, int y1, int x2, int y2, bool fromAirport)
    {
        int radius = un.UnType.States[0].FlightRadius;
        Offset pos = fromAirport ? slotPosition(un) : position(un);
        (Offset start, Offset end) = lengthen(battle, un, new Offset(x1, y1), new Offset(x2, y2), pos, radius);

        int orient = orientTo(battle, start, end);
        bool inc = CheckAndCalc.calcDOrient(orientTo(battle, pos, start), orient) > 0;
        int towardsCenter = turned(orient, inc ? 90 : -90);
        int onLine = turned(towardsCenter, 180);

        Offset center = ahead(battle, start, radius, towardsCenter);
        int entry = CheckAndCalc.calcTangent(battle, center, radius, pos, 0, inc ? 1 : -1);
        Offset approach = entry == onLine ? start : ahead(battle, center, radius, entry);
        takeOff(battle, un, pos, approach);
        if (entry != onLine)
        {
            circle(un, approach, start, center, radius, entry, onLine, inc);
        }

        int velocity = un.UnType.States[0].Flight;
        cruise(un, start, end, IntMath.Div(velocity - 1 + distanceOf(battle, start, end), velocity));
        if (fromAirport || hasSlot(un))
        {
            flyHome(battle, un, end, fromAirport ? pos : slotPosition(un), radius, towardsCenter, inc);
        }

        return orientTo(battle, pos, approach);
    }

    private static void flyHome(Battle battle, Unit un, Offset from, Offset home, int radius, int towardsCenter, bool inc)
    {
        int onLine = turned(towardsCenter, 180);
        Offset center = ahead(battle, from, radius, towardsCenter);
        int exit = CheckAndCalc.calcTangent(battle, center, radius, home, 0, inc ? -1 : 1);
        if (exit != onLine)
        {
            Offset leaving = ahead(battle, center, radius, exit);
            circle(un, from, leaving, center, radius, onLine, exit, inc);
            from = leaving;
        }

        land(battle, un, from, home);
    }

    /// <summary>Gives the plane room to fall in line before the first bomb and to turn after the last.</summary>
    private static (Offset Start, Offset End) lengthen(Battle battle, Unit un, Offset start, Offset end, Offset pos, int radius)
    {
        if (start == end)
        {
            end = new Offset(end.X + 500, end.Y);
        }

        int orient = orientTo(battle, start, end);
        int back = turned(orient, 180);
        int length = distanceOf(battle, start, end);
        int extra = length * un.Side.BomberMult / 30;
        int missing = un.Side.BomberStraight * 100 - length * un.Side.BomberMult / 10;
        if (missing > 0)
        {
            extra += missing / 2;
        }

        start = ahead(battle, start, extra, back);
        end = ahead(battle, end, extra, orient);
        if (distanceOf(battle, pos, start) < 2 * radius)
        {
            start = ahead(battle, start, 4 * radius, back);
        }

        if (distanceOf(battle, pos, end) < 2 * radius)
        {
            end = ahead(battle, end, 4 * radius, orient);
        }

        return (start, end);
    }
}
