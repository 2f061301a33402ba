/*
 * Stops ground units where they are and turns planes back, leaving out those that can't take the
 * order now. The units that findUnits hands out are worked through before its result is looked at,
 * so an error can be returned after some have stopped.
 */
using com.stonecrow.vyr.entities.battle.flight;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Lets units stop and sends planes home.</summary>
public partial class AICommUnitsStop : AIComm
{
    public override int Type => 5301;

    public int[] Units { get; set; }

    /// <summary>A faulty list stops the units before the fault; one of another side among them isn't reported.</summary>
    public override short execute(Battle battle)
    {
        short result = findUnits(battle, findSide(battle), Units, out List<Unit> units);
        foreach (Unit un in units)
        {
            // The extra conditions bind planes only; a ground unit just has to be alive.
            if (un.Life < 1 || (UnitAct.isPlane(un) && (un.State != Unit.STATE_USUAL || !UnitOrders.isFlyingFreely(un))))
            {
                continue;
            }

            stop(battle, un);
            // Hiding and holding fire outlast a stop.
            if (un.TaskVisual is not (UnitTaskType.HIDE or UnitTaskType.DONT_SHOOT))
            {
                UnitAct.setUnTaskVisual(battle, un, UnitTaskType.NONE);
            }
        }

        return result == ERROR_NC_ILLEGAL_SIDE ? SUCCESS : result;
    }

    private static void stop(Battle battle, Unit un)
    {
        UnitOrders.release(battle, un);
        if (!UnitAct.isPlane(un))
        {
            UnitOrders.halt(battle, un);
        }
        else if (un.FlightMap.FlightMode is FlightMap.FLIGHT_MODE_MISSION or FlightMap.FLIGHT_MODE_PATROL
            && (un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER || un.FlagShoot == 0))
        {
            // The old target goes before the new flight is built. Planes in other flight modes,
            // and non-fighters whose FlagShoot isn't 0, only lose their task.
            un.calcObjWithClose(null);
            un.ObjXPix = -1;
            un.FlightMap.FlightMode = un.Airport != null ? FlightMap.FLIGHT_MODE_HOME : FlightMap.FLIGHT_MODE_AWAY;
            FlightAct.buildFlightMap(battle, un);
        }
    }
}
