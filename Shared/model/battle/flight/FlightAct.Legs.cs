/*
 * Turns legs between two points into timed segments and appends them to the unit's plan in flying
 * order. flyFully, takeOff and land split a leg into runway and cruise, and hand the pieces to
 * fly, cruise and finally add; circle does the same for an arc. The point where one piece ends is
 * passed on as the start of the next, which keeps the path unbroken. Cruising speed is taken from
 * the first state of the unit type, whatever state the plane is in.
 */
using com.stonecrow.vyr.entities.battle.flight;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>The legs of which plans are made.</summary>
public static partial class FlightAct
{
    /// <summary>From a stand to a stand.</summary>
    private static void flyFully(Battle battle, Unit un, Offset from, Offset to)
    {
        int velocity = un.UnType.States[0].Flight;
        // Speed changes evenly between zero and cruise, so a runway is flown at half the cruising
        // speed on average.
        int half = velocity / 2;
        int distance = distanceOf(battle, from, to);
        int accelerated = velocity * un.Side.FlightAccelerateLen;
        if (accelerated >= distance)
        {
            // Too short to reach cruising speed: the plane speeds up to the middle and brakes from
            // there. With velocity 100, FlightAccelerateLen 10 and distance 800, 1000 >= 800 gives
            // two halves of 400 at 50 a tick, 8 ticks each.
            var middle = new Offset((from.X + to.X) / 2, (from.Y + to.Y) / 2);
            int ticks = IntMath.Div(half + distance / 2 - 1, half);
            fly(un, from, middle, ticks, true, FlightSegment.FLSEG_TYPE_TAKE_OFF);
            fly(un, middle, to, ticks, false, FlightSegment.FLSEG_TYPE_LANDING);
            return;
        }

        // With the same plane and distance 3000, each runway is 500 long and takes 10 ticks, and
        // the 2000 between them take 20. Adding the divisor less one makes a started tick count as
        // a whole one.
        int runway = accelerated / 2;
        int runwayTicks = IntMath.Div(half + runway - 1, half);
        Offset airborne = along(from, to, runway, distance);
        Offset approach = along(from, to, distance - runway, distance);
        fly(un, from, airborne, runwayTicks, true, FlightSegment.FLSEG_TYPE_TAKE_OFF);
        cruise(un, airborne, approach, IntMath.Div(distance + velocity - accelerated - 1, velocity));
        fly(un, approach, to, runwayTicks, false, FlightSegment.FLSEG_TYPE_LANDING);
    }

    /// <summary>From a stand to cruising speed.</summary>
    private static void takeOff(Battle battle, Unit un, Offset from, Offset to)
    {
        int velocity = un.UnType.States[0].Flight;
        int half = velocity / 2;
        int distance = distanceOf(battle, from, to);
        int runway = half * un.Side.FlightAccelerateLen;
        // When the runway would cover the whole way, the leg ends with the take-off and no cruise
        // follows.
        if (runway >= distance)
        {
            fly(un, from, to, IntMath.Div(half + distance - 1, half), true, FlightSegment.FLSEG_TYPE_TAKE_OFF);
            return;
        }

        Offset airborne = along(from, to, runway, distance);
        fly(un, from, airborne, IntMath.Div(half + runway - 1, half), true, FlightSegment.FLSEG_TYPE_TAKE_OFF);
        cruise(un, airborne, to, IntMath.Div(distance + velocity - runway - 1, velocity));
    }

    /// <summary>From cruising speed to a stand.</summary>
    private static void land(Battle battle, Unit un, Offset from, Offset to)
    {
        int velocity = un.UnType.States[0].Flight;
        int half = velocity / 2;
        int distance = distanceOf(battle, from, to);
        int runway = half * un.Side.FlightAccelerateLen;
        if (runway >= distance)
        {
            fly(un, from, to, IntMath.Div(half + distance - 1, half), false, FlightSegment.FLSEG_TYPE_LANDING);
            return;
        }

        // The runway is measured back from the stand, so the cruise comes first and braking ends
        // exactly at the goal.
        Offset approach = along(from, to, distance - runway, distance);
        cruise(un, from, approach, IntMath.Div(velocity - 1 + distance - runway, velocity));
        fly(un, approach, to, IntMath.Div(half + runway - 1, half), false, FlightSegment.FLSEG_TYPE_LANDING);
    }

    /// <summary>
    /// Both angles are seen from the center and must match from and to, because the time comes from
    /// the arc between them in the direction given by inc.
    /// </summary>
    private static void circle(Unit un, Offset from, Offset to, Offset center, int radius, int ang1, int ang2, bool inc)
    {
        int velocity = un.UnType.States[0].Flight;
        int arc = CheckAndCalc.calcArcLength(radius, ang1, ang2, inc ? 1 : -1);
        add(un, new FlightSegmentRotate { Center = point(center), Radius = radius, Ang1 = ang1, Ang2 = ang2, Inc = inc },
            from, to, IntMath.Div(velocity + arc - 1, velocity), FlightSegment.FLSEG_TYPE_FLY);
    }

    private static void cruise(Unit un, Offset from, Offset to, int ticks) =>
        add(un, new FlightSegmentSimple(), from, to, ticks, FlightSegment.FLSEG_TYPE_FLY);

    private static void fly(Unit un, Offset from, Offset to, int ticks, bool accelerating, sbyte type) =>
        add(un, new FlightSegmentAccelerate { Accelerating = accelerating }, from, to, ticks, type);

    /// <summary>
    /// Length is a number of ticks, not a distance.
    /// </summary>
    private static void add(Unit un, FlightSegment segment, Offset from, Offset to, int ticks, sbyte type)
    {
        segment.Start = point(from);
        segment.Finish = point(to);
        segment.Length = ticks;
        segment.Type = type;
        un.FlightMap.Segments.Add(segment);
    }

    /// <summary>
    /// Multiplies before dividing to keep the precision of whole numbers. The distance must not be
    /// zero; callers get here only when it exceeds the runway.
    /// </summary>
    private static Offset along(Offset from, Offset to, int part, int distance) => new(
        from.X + IntMath.Div((to.X - from.X) * part, distance),
        from.Y + IntMath.Div((to.Y - from.Y) * part, distance));

    private static Coordinate point(Offset p) => new(p.X, p.Y);
}
