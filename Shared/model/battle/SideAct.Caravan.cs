/*
 * Gives a dropped unit its work on a route, chosen by unit type. Fighters get a patrol made from
 * the route, bombers a run over its first point, and other units are entered in the lists of the
 * attack and of the caravan. battle.Caravans must already have an entry for the route, as join
 * only looks it up.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    // The bit of a unit type's flags for those that escort others.
    private const int EscortFlag = 1;
    private const int HalfBombRun = 200;

    /// <summary>Sends a dropped unit along the route of a caravan. Planes fly on their own.</summary>
    public static void cuteUnitToCaravan(Battle battle, Unit un, GAIAttackInfo a)
    {
        switch (un.UnType.Type)
        {
            case UnitType.UNIT_TYPE_FIGHTER:
                GAIAct.sendFighterToRoute(battle, un, GAIAct.createPatrolRoute(a.Route));
                break;
            case UnitType.UNIT_TYPE_BOMBER:
                bombRouteStart(battle, un, a.Route);
                break;
            default:
                join(battle, un, a);
                break;
        }
    }

    private static void bombRouteStart(Battle battle, Unit un, GAICommandRoute route)
    {
        sbyte[][] tables = battle.MiscData;
        // Route points count in cells of 100 logical units, so point 12 lies at 1200. The route
        // needs at least one point.
        int x = route.Coordinates[0].X * 100;
        int y = route.Coordinates[0].Y * 100;
        short orient = CheckAndCalc.calcOrient(tables, x - un.XLogic, y - un.YLogic);
        Offset half = CheckAndCalc.calcVector(tables, HalfBombRun, orient);

        UnitStateType state = un.UnType.States[0];
        short[] shots = state.Weapons[0].ShotTick;
        int spacing = shots.Length < 2 ? 0 : state.Flight * (shots[1] - shots[0]);
        // Moves the start back by half the length of the drop, which centres it on the point. With
        // Flight 50 and shots at 0, 4, 8 and 12, the spacing is 200, the drop 600 long and the
        // lead 300. A single shot gives 0 for both.
        Offset lead = CheckAndCalc.calcVector(tables, state.Flight * (shots[^1] - shots[0]) / 2, (orient + 180) % 360);
        FlightAct.sendToBomb(
            battle, un, new Offset(x + lead.X, y + lead.Y), CheckAndCalc.calcVector(tables, spacing, orient),
            new Offset(x - half.X, y - half.Y), new Offset(x + half.X, y + half.Y), false);
    }

    private static void join(Battle battle, Unit un, GAIAttackInfo a)
    {
        GAICommandRoute route = a.Route;
        a.Count++;
        un.Attack = a;
        un.RoutePos = -1;
        bool patrols = route.Type == GAICommandRoute.ROUTE_TYPE_PATROL;
        UnitAct.setUnTaskVisual(battle, un, patrols ? Unit.TASK_PATROL : Unit.TASK_WAIT);
        un.Caravan = route.Type == GAICommandRoute.ROUTE_TYPE_CARAVAN;
        if (route.Speed > 0)
        {
            if (un.PathPos < un.PathLen && un.SpeedCurr != route.Speed)
            {
                // The planned ticks belong to the old speed, so the path is cut before SpeedCurr
                // changes. A route speed of 0 or less leaves the unit its own.
                PathAct.cutPath(battle, un, un.PathTick[un.PathPos]);
            }

            un.SpeedCurr = route.Speed;
        }

        if (a.UnitsToFollow != null)
        {
            if ((un.UnType.Flags & EscortFlag) != 0)
            {
                // Escorts receive the list but are not entered in it, so here no escort is set to
                // follow itself or another escort.
                un.UnitsToFollow = a.UnitsToFollow;
            }
            else
            {
                a.UnitsToFollow.Add(un);
            }
        }

        a.Units.Add(un);
        battle.Caravans[route].Add(un);
    }
}
