/*
 * Moves scripted groups from point to point of a route and decides when they may leave a point. In
 * checkRoutePoint, mayTravelOn counts RoutePos up once a point is done, and the unit then gets its
 * next objective or the enemy's base. Where a point asks for gathering or a delay, mayCaravanLeave
 * or mayGroupLeave decides from state shared through the group's GAIAttackInfo (ArrivedPos,
 * Arrived, Tick) and from RouteGatherReached of its units. That state is reset when the group is
 * released, so that the next waiting point starts afresh.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// Groups that a script sends along a route. At some points they gather or wait; a caravan moves on only when all
/// its units stand together.
/// </remarks>
public static partial class UnitAct
{
    private const int LastPlayerSide = 2;
    private const int DispersalDistance = 3;

    /// <summary>Sends a unit that has come to a point of its route on to the next, or after the last one against the enemy's base.</summary>
    public static void checkRoutePoint(Battle battle, Unit un)
    {
        GAICommandRoute route = un.Attack.Route;
        if ((isOnRoute(un, route) && !mayTravelOn(battle, un, route)) || un.UnitsToFollow != null)
        {
            return;
        }

        PathAct.cleanPath(battle, un, -1);
        // Asked a second time because mayTravelOn may just have counted RoutePos past the last
        // point.
        if (isOnRoute(un, route))
        {
            GAICoordinate point = routePoint(un, route);
            setUnObjXY(battle, un, point.X, point.Y);
            if (route.Type == GAICommandRoute.ROUTE_TYPE_CARAVAN)
            {
                un.Forced = 1;
            }
        }
        else if (route.Type != GAICommandRoute.ROUTE_TYPE_CARAVAN && route.SideId <= LastPlayerSide)
        {
            // Flipping the lowest bit of SideId - 1 gives the opponent: side 1 attacks side 2, and
            // side 2 attacks side 1.
            attackBase(battle, un, battle.Sides[((route.SideId - 1) ^ 1) + 1]);
        }

        un.DestX = -1;
    }

    /// <summary>
    /// Whether a whole caravan has arrived. Standing units count when they touch one that has, so the news spreads
    /// through the crowd around the point.
    /// </summary>
    public static bool checkCaravanGather(Battle battle, GAIAttackInfo attack)
    {
        // One pass may miss a unit whose neighbour is marked later in the list. With A marked, B
        // beside A and C beside B, the order C, B takes two passes. A pass that marks nobody ends
        // the search, so the loop can't run for ever. Marks stay set even when the answer is
        // false.
        while (true)
        {
            bool complete = true;
            bool spread = false;
            foreach (Unit un in attack.Units)
            {
                if (un.Life <= 0 || un.RouteGatherReached)
                {
                    continue;
                }

                if (un.Moving)
                {
                    return false;
                }

                un.RouteGatherReached = touchesGathered(attack.Units, un);
                spread |= un.RouteGatherReached;
                complete &= un.RouteGatherReached;
            }

            if (complete || !spread)
            {
                return complete;
            }
        }
    }

    public static void caravanGatherClear(Battle battle, GAIAttackInfo attack)
    {
        foreach (Unit un in attack.Units)
        {
            un.RouteGatherReached = false;
        }
    }

    /// <summary>Sends all but the first of the units that stand before a point apart, so that large ones get room.</summary>
    public static bool caravanDispersal(Battle battle, List<Unit> units, int routePos, GAICoordinate coord)
    {
        // Nobody is sent while a living unit bound for this point is still under way to its
        // objective; otherwise repeated calls would push the objectives further and further out.
        foreach (Unit un in units)
        {
            if (un.Life >= 1 && un.RoutePos == routePos && !isAtObjective(un))
            {
                return false;
            }
        }

        BattleMap map = battle.Map;
        bool first = true;
        bool sent = false;
        foreach (Unit un in units)
        {
            if (un.Life < 1 || un.RoutePos != routePos)
            {
                continue;
            }

            if (!first)
            {
                // The direction runs from the point to the unit, so the new objective lies further
                // out on the unit's own side, kept within the map.
                int orient = CheckAndCalc.calcOrient(battle.MiscData, un.X - coord.X, un.Y - coord.Y);
                Offset away = CheckAndCalc.calcVector(battle.MiscData, DispersalDistance, orient);
                int x = CheckAndCalc.putInConstraints(un.ObjX + away.X, 0, map.MapW - 1);
                int y = CheckAndCalc.putInConstraints(un.ObjY + away.Y, 0, map.MapH - 1);
                setUnObjXY(battle, un, x, y);
                sent = true;
            }

            first = false;
        }

        // False for a lone unit, which mayTravelOn then sends on to the point.
        return sent;
    }

    /// <summary>Frees a unit from its group, from a common speed and from a position to take.</summary>
    public static void removeUnitFromAttack(Battle battle, Unit un)
    {
        if (un.Attack != null)
        {
            // Arrivals are measured against Count in mayGroupLeave, so a unit that leaves lowers
            // the number needed there.
            un.Attack.Count--;
            un.Attack = null;
        }

        leaveFormation(battle, un);
    }

    /// <summary>Frees a unit from a common speed and from a position to take.</summary>
    private static void leaveFormation(Battle battle, Unit un)
    {
        if (un.SameSpeed != null)
        {
            // Cleared first, so that adjustUnSpeed already finds the unit without a common speed.
            un.SameSpeed = null;
            adjustUnSpeed(battle, un, true);
        }

        un.TakePosition = null;
    }

    /// <summary>
    /// A patrol has no end, because routePoint wraps the position: with 4 points, position 5 is
    /// index 1 again.
    /// </summary>
    private static bool isOnRoute(Unit un, GAICommandRoute route) =>
        route.Type == GAICommandRoute.ROUTE_TYPE_PATROL || un.RoutePos < route.Coordinates.Length;

    private static GAICoordinate routePoint(Unit un, GAICommandRoute route) =>
        route.Coordinates[un.RoutePos % route.Coordinates.Length];

    /// <summary>Counts a point that is reached and left; false while the unit has to stay.</summary>
    private static bool mayTravelOn(Battle battle, Unit un, GAICommandRoute route)
    {
        // This comes before routePoint, where a negative position would give a negative index.
        // From -1 the unit sets off for the point at index 0.
        if (un.RoutePos < 0)
        {
            un.RoutePos++;
            return true;
        }

        GAICoordinate point = routePoint(un, route);
        bool caravan = route.Type == GAICommandRoute.ROUTE_TYPE_CARAVAN;
        bool exactly = caravan && (route.Corners == 0 || un.RoutePos == route.Coordinates.Length - 1);
        if (CheckAndCalc.calcDistanceSight(battle.MiscData, point.X, point.Y, un.X, un.Y) > (exactly ? 0 : CloseToPoint))
        {
            // True here doesn't count the point, so checkRoutePoint sends the unit to the same one
            // again. A skirted caravan unit gets false when caravanDispersal has just given out
            // objectives, which would otherwise be overwritten.
            return !caravan || !PathAct.isSkirted(un)
                || !caravanDispersal(battle, un.Attack.Units, un.RoutePos, point);
        }

        bool waits = point.Gather != 0 || point.Delay > 0;
        if (waits && un.Attack.ArrivedPos < un.RoutePos)
        {
            if (!(caravan ? mayCaravanLeave(battle, un, point) : mayGroupLeave(battle, un, point)))
            {
                return false;
            }

            // The first unit that is let go records the point for the group, and the others then
            // pass without asking. Tick returns to 0 so that the next delay can start.
            un.Attack.ArrivedPos = un.RoutePos;
            un.Attack.Tick = 0;
        }

        if (waits)
        {
            un.RouteGatherReached = false;
        }

        un.RoutePos++;
        return true;
    }

    private static bool mayCaravanLeave(Battle battle, Unit un, GAICoordinate point)
    {
        GAIAttackInfo attack = un.Attack;
        un.RouteGatherReached = true;
        // A running countdown means the caravan had gathered already, so that isn't checked again.
        // With a Delay of 50 and the last arrival at tick 1000, Tick becomes 1050 and the caravan
        // may leave from then on.
        if (point.Delay > 0 && attack.Tick > 0)
        {
            if (battle.GlobalTick < attack.Tick)
            {
                return false;
            }
        }
        else
        {
            if (!checkCaravanGather(battle, attack))
            {
                return false;
            }

            if (point.Delay > 0)
            {
                attack.Tick = battle.GlobalTick + point.Delay;
                return false;
            }
        }

        caravanGatherClear(battle, attack);
        return true;
    }

    private static bool mayGroupLeave(Battle battle, Unit un, GAICoordinate point)
    {
        GAIAttackInfo attack = un.Attack;
        if (!un.RouteGatherReached)
        {
            attack.Arrived++;
            un.RouteGatherReached = true;
        }

        // Four fifths of the group are enough: of 5 units, 3 give 30 < 40 and wait, while 4 give
        // 40 and go. The flag above keeps a unit from being counted twice.
        if (attack.Arrived * 10 < attack.Count * 8)
        {
            return false;
        }

        if (point.Delay > 0 && attack.Tick == 0)
        {
            attack.Tick = battle.GlobalTick + point.Delay;
            return false;
        }

        if (point.Delay != 0 && battle.GlobalTick < attack.Tick)
        {
            return false;
        }

        attack.Arrived = 0;
        return true;
    }

    private static bool touchesGathered(List<Unit> units, Unit un)
    {
        foreach (Unit other in units)
        {
            if (other.Life < 1 || !other.RouteGatherReached)
            {
                continue;
            }

            // Diagonal neighbours count too, and a skirted unit on either side widens the reach to
            // 2 cells. In checkCaravanGather un isn't marked yet, so it can't match itself.
            int reach = PathAct.isSkirted(un) || PathAct.isSkirted(other) ? 2 : 1;
            if (Math.Abs(other.X - un.X) <= reach && Math.Abs(other.Y - un.Y) <= reach)
            {
                return true;
            }
        }

        return false;
    }

    private static void attackBase(Battle battle, Unit un, BattleSide enemy)
    {
        Building bu = enemy.Buildings[0];
        if (enemy.BuCount <= 0 || bu == null)
        {
            return;
        }

        setUnObjXY(battle, un, bu.X, bu.Y);
        if (battle.AlwaysDefend)
        {
            setDefend(battle, un, bu.X, bu.Y);
        }
    }
}
