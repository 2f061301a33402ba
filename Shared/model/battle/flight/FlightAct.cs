/*
 * Plans flights as lists of segments in the unit's FlightMap. setOut and patrol choose a mode and
 * call buildFlightMap, which empties the plan and hands over by life and mode to a wreck's glide,
 * the way from the factory, a patrol or buildFighterNextSegments. The last plans a single leg or
 * turn at a time, so it must be called again once that is flown, as planFlight does.
 * TargetDistance carries the measured distance from one plan to the next, and Moving decides
 * between a start from rest and a change of course in the air.
 */
using com.stonecrow.vyr.entities.battle.flight;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>Flight plans of fighters and bombers.</summary>
public static partial class FlightAct
{
    public const sbyte AIRPORT_SLOTS_COUNT = 4;

    /// <summary>Far beyond the left edge: the goal of planes that leave the battle.</summary>
    private const int AwayX = -5000;

    /// <summary>
    /// The cursor goes back together with the list, since SegCurr and StepCurr index into it. An
    /// emptied plan counts as Free.
    /// </summary>
    public static void clearFlightMap(Battle battle, Unit un)
    {
        un.FlightMap.Segments.Clear();
        un.FlightMap.SegCurr = 0;
        un.FlightMap.StepCurr = 0;
    }

    /// <summary>Plans anew what the mode of the plan asks for. Returns the heading with which the plane starts.</summary>
    public static short buildFlightMap(Battle battle, Unit un)
    {
        // The speed has to be read before the plan is cleared, because it comes from the current
        // segment; afterwards it would be 0 and the wreck would stop dead.
        int velocity = un.Life < 0 ? getPlaneVelocity(battle, un) : 0;
        clearFlightMap(battle, un);
        if (un.Life < 0)
        {
            return buildExplosionWay(battle, un, velocity);
        }

        switch (un.FlightMap.FlightMode)
        {
            // Without a slot this mode drops to the general case below, where findTarget sends a
            // plane that has no aim away.
            case FlightMap.FLIGHT_MODE_FROM_FACTORY when hasSlot(un):
                un.OrientDest = buildWayHomeFromFactory(battle, un);
                return un.OrientDest;
            case FlightMap.FLIGHT_MODE_PATROL:
                return buildFighterPatrolSegments(battle, un);
            case FlightMap.FLIGHT_MODE_FROM_FACTORY:
            case FlightMap.FLIGHT_MODE_MISSION:
            case FlightMap.FLIGHT_MODE_AIRPORT_CHANGE:
            case FlightMap.FLIGHT_MODE_HOME:
            case FlightMap.FLIGHT_MODE_AWAY:
                return buildFighterNextSegments(battle, un);
            default:
                return 0;
        }
    }

    /// <summary>Sends a plane on its way with a new plan. One that stands turns into its way first.</summary>
    internal static void setOut(Battle battle, Unit un, sbyte mode)
    {
        // The -1 below marks the distance as not yet measured, so the new plan is not compared
        // with the old target.
        bool landed = un.State == Unit.STATE_SPECIAL;
        un.FlightMap.FlightMode = mode;
        un.FlightMap.TargetDistance = -1;
        short orient = buildFlightMap(battle, un);
        if (landed)
        {
            un.OrientDest = orient;
        }
    }

    /// <summary>Lets a fighter go round a route, from the point at which its patrol stands.</summary>
    internal static void patrol(Battle battle, Unit un, PatrolRoute route)
    {
        un.calcObjWithClose(null);
        UnitAct.setUnObjXY(battle, un, un.X, un.Y);
        un.Patrol = route;
        // The old aim is dropped first; buildFighterPatrolSegments puts the current route point in
        // its place if there is energy left.
        un.ObjXPix = -1;
        setOut(battle, un, FlightMap.FLIGHT_MODE_PATROL);
    }

    /// <summary>Speed in logic units a tick; 0 for a plane without a plan.</summary>
    public static int getPlaneVelocity(Battle battle, Unit un)
    {
        FlightMap map = un.FlightMap;
        return map.SegCurr < map.Segments.Count ? map.Segments[map.SegCurr].getVelocity(battle, un, map.StepCurr) : 0;
    }

    /// <summary>The wreck glides on in its heading until it stops.</summary>
    public static short buildExplosionWay(Battle battle, Unit un, int vel)
    {
        int ticks = un.stateType().DieTime * 5;
        Offset pos = position(un);
        // Braking evenly from vel to rest covers half of what full speed would: 20 ticks at speed
        // 60 give 600.
        fly(un, pos, ahead(battle, pos, ticks * vel / 2, un.Orient), ticks, false, FlightSegment.FLSEG_TYPE_FLY);
        return un.Orient;
    }

    public static short buildWayHomeFromFactory(Battle battle, Unit un)
    {
        Offset pos = position(un);
        Offset slot = slotPosition(un);
        flyFully(battle, un, pos, slot);
        return orientTo(battle, pos, slot);
    }

    public static short buildFighterPatrolSegments(Battle battle, Unit un)
    {
        // While the fighter has an opponent or no energy, the route is left alone and PatrolPos
        // keeps its place. The route needs at least one point.
        if (un.Energy > 0 && un.Obj == null)
        {
            List<Coordinate> points = un.Patrol.Points;
            Coordinate point = points[un.PatrolPos];
            // Only a plane exactly on the point moves on to the next, and the last leads back to
            // the first: of 3 points, position 2 is followed by 0.
            if (un.XLogic == point.X && un.YLogic == point.Y)
            {
                un.PatrolPos = (sbyte)((un.PatrolPos + 1) % points.Count);
                point = points[un.PatrolPos];
            }

            un.ObjXPix = point.X;
            un.ObjYPix = point.Y;
        }

        return buildFighterNextSegments(battle, un);
    }

    /// <summary>The next leg towards the target of a fighter, its airport or the edge of the map.</summary>
    public static short buildFighterNextSegments(Battle battle, Unit un)
    {
        FlightMap map = un.FlightMap;
        Offset pos = position(un);
        Offset target = findTarget(battle, un, pos, out bool home);
        int distance = distanceOf(battle, pos, target);
        // Resting on its goal, the plane gets no segment. The flag makes unitThinkAir start the
        // transformation instead.
        if (distance == 0 && !un.Moving)
        {
            un.Flag |= Unit.FLAG_MODE_CHANGE;
            un.SiegeStage = 0;
            return un.Orient;
        }

        // Without an earlier measurement, only a plane still in the special state counts as
        // approaching. Later it does when the distance has shrunk: 900 then 700 is approaching,
        // 900 then 1100 is not. The way home never counts once measured.
        bool approaching = map.TargetDistance < 0 ? un.State == Unit.STATE_SPECIAL : !home && distance < map.TargetDistance;
        map.TargetApproaching = approaching;
        map.TargetDistance = distance;
        // May draw a random number, so calling it only on some of the paths below would change how
        // many are drawn.
        int straight = straightDistance(battle, un);
        if (!un.Moving)
        {
            // A flight home from rest needs both runways; any other leaves the plane at cruising
            // speed at its end.
            if (home)
            {
                flyFully(battle, un, pos, target);
            }
            else
            {
                takeOff(battle, un, pos, target);
            }

            return orientTo(battle, pos, target);
        }

        int velocity = un.UnType.States[0].Flight;
        // Too near to turn in, the plane flies straight on to gain room. Undergo is compared with
        // the squared distance and applies even while approaching.
        if ((straight >= distance && !approaching) || un.Undergo >= distance * distance)
        {
            int overshoot = un.Side.FighterStraight * 50;
            cruise(un, pos, ahead(battle, pos, overshoot, un.Orient), IntMath.Div(velocity + overshoot - 1, velocity));
            return un.Orient;
        }

        // May replace the target by a point just ahead and clear home, so both must be read after
        // this call.
        Offset start = turnTowards(battle, un, pos, ref target, ref home);
        if (home)
        {
            land(battle, un, start, target);
        }
        else
        {
            cruise(un, start, target, IntMath.Div(velocity + distanceOf(battle, start, target) - 1, velocity));
        }

        return un.Orient;
    }

    private static Offset findTarget(Battle battle, Unit un, Offset pos, out bool home)
    {
        FlightMap map = un.FlightMap;
        home = false;
        if (map.FlightMode != FlightMap.FLIGHT_MODE_AWAY)
        {
            // An aim counts only while there is energy. One nearer than half a tick's flight is
            // pushed out to that length: at Flight 100, a target 30 away becomes a point 50 away
            // in the same direction. On the target itself there is no direction, so the plane's
            // own heading serves.
            if (un.ObjXPix >= 0 && un.Energy > 0)
            {
                var target = new Offset(un.ObjXPix, un.ObjYPix);
                int half = un.UnType.States[0].Flight / 2;
                return distanceOf(battle, pos, target) >= half
                    ? target
                    : ahead(battle, pos, half, target == pos ? un.Orient : orientTo(battle, pos, target));
            }

            if (hasSlot(un))
            {
                home = true;
                return slotPosition(un);
            }

            // Stored in the plan, so later calls skip aim and slot and keep heading off the map.
            map.FlightMode = FlightMap.FLIGHT_MODE_AWAY;
        }

        return new Offset(AwayX, un.ObjYPix);
    }

    /// <summary>How near a fighter may pass its target before it flies past; a dogfight varies it.</summary>
    private static int straightDistance(Battle battle, Unit un)
    {
        int factor = un.Side.FighterStraight;
        if (un.Obj is not Unit { UnType.Type: UnitType.UNIT_TYPE_FIGHTER })
        {
            return factor * 100;
        }

        // With a factor of 6, a remainder of 0 gives 150 and one of 1199 gives 1349, against a
        // fixed 600 for other targets.
        return IntMath.Mod(CheckAndCalc.getRandomInt(battle), factor * 200) + factor * 25;
    }

    /// <summary>
    /// Brings an airborne plane round to its target: on a circle when the target is far enough, else by a sharp turn
    /// that flies a step ahead first. Returns where the straight way begins.
    /// </summary>
    private static Offset turnTowards(Battle battle, Unit un, Offset pos, ref Offset target, ref bool home)
    {
        UnitStateType state = un.stateType();
        int half = state.Rotate / 2;
        int orient = orientTo(battle, pos, target);
        // Within half the state's Rotate to either side, no curve is needed and the straight way
        // begins at once.
        if (CheckAndCalc.isAngleBetween(orient, un.Orient - half, un.Orient + half))
        {
            un.OrientDest = (short)orient;
            return pos;
        }

        bool inc = CheckAndCalc.calcDOrient(un.Orient, orient) > 0;
        int radius = state.FlightRadius;
        // The turning circle reaches up to two radii from the plane, so a target beyond 2.1 radii
        // lies outside it and has a tangent. With radius 300 the distance must exceed 630.
        if (21 * radius < 10 * distanceOf(battle, pos, target))
        {
            int towardsCenter = turned(un.Orient, inc ? 90 : -90);
            Offset center = ahead(battle, pos, radius, towardsCenter);
            int tangent = CheckAndCalc.calcTangent(battle, center, radius, target, 0, inc ? -1 : 1);
            Offset exit = ahead(battle, center, radius, tangent);
            circle(un, pos, exit, center, radius, turned(towardsCenter, 180), tangent, inc);
            return exit;
        }

        // The target gives way to a point one tick ahead, and home is cleared so that the plane
        // does not land there. The next plan aims afresh.
        un.OrientDest = (short)turned(un.Orient, inc ? half : -half);
        target = ahead(battle, pos, un.UnType.States[0].Flight, un.OrientDest);
        home = false;
        return pos;
    }

    private static Offset position(Unit un) => new(un.XLogic, un.YLogic);

    private static bool hasSlot(Unit un) => un.Airport != null && un.AirportSlot != null;

    /// <summary>
    /// The airport's position is in cells of 100 logic units and the slot's offset in logic units:
    /// cell 12 and offset 250 give 1450. Check hasSlot first, as both objects are read.
    /// </summary>
    private static Offset slotPosition(Unit un) =>
        new(un.AirportSlot.X + un.Airport.X * 100, un.AirportSlot.Y + un.Airport.Y * 100);

    /// <summary>
    /// Adding 360 keeps the result from going negative: 30 turned by -90 is 300.
    /// </summary>
    private static int turned(int orient, int by) => (orient + by + 360) % 360;

    private static int distanceOf(Battle battle, Offset from, Offset to) =>
        CheckAndCalc.calcDistance(battle, to.X - from.X, to.Y - from.Y);

    private static short orientTo(Battle battle, Offset from, Offset to) =>
        CheckAndCalc.calcOrient(battle.MiscData, to.X - from.X, to.Y - from.Y);

    private static Offset ahead(Battle battle, Offset from, int distance, int orient)
    {
        Offset way = CheckAndCalc.calcVector(battle.MiscData, distance, orient);
        return new Offset(from.X + way.X, from.Y + way.Y);
    }
}
