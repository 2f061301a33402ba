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
                joinRoute(battle, un, a);
                a.Units.Add(un);
                a.Route.getCaravan(battle).Add(un);
                break;
        }
    }

    private static void bombRouteStart(Battle battle, Unit un, GAICommandRoute route)
    {
        sbyte[][] tables = battle.MiscData;
        int x = route.Coordinates[0].X * 100;
        int y = route.Coordinates[0].Y * 100;
        short orient = CheckAndCalc.calcOrient(tables, x - un.XLogic, y - un.YLogic);
        Offset half = CheckAndCalc.calcVector(tables, HalfBombRun, orient);

        UnitStateType state = un.UnType.States[0];
        Offset lead = CheckAndCalc.calcVector(tables, FlightAct.salvoLength(state) / 2, (orient + 180) % 360);
        FlightAct.sendToBomb(
            battle, un, new Offset(x + lead.X, y + lead.Y), CheckAndCalc.calcVector(tables, FlightAct.bombSpacing(state), orient),
            new Offset(x - half.X, y - half.Y), new Offset(x + half.X, y + half.Y), false);
    }

    /// <summary>Makes a unit follow the route of a group, at its pace if it has one.</summary>
    internal static void joinRoute(Battle battle, Unit un, GAIAttackInfo a)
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
                PathAct.cutPath(battle, un, un.PathTick[un.PathPos]);
            }

            un.SpeedCurr = route.Speed;
        }

        if (a.UnitsToFollow != null)
        {
            escortOrBeEscorted(un, a.UnitsToFollow);
        }
    }

    /// <summary>Units that follow others get the whole list, also those that join it later.</summary>
    internal static void escortOrBeEscorted(Unit un, List<Unit> escorted)
    {
        if ((un.UnType.Flags & EscortFlag) != 0)
        {
            un.UnitsToFollow = escorted;
        }
        else
        {
            escorted.Add(un);
        }
    }
}
