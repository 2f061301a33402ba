/*
 * Decides what fighters and bombers do on the ground and in the air, and carries them between the
 * two states. thinkFlight picks the branch by State, then completes a take-off or landing whose
 * transformation stage is reached. On the ground a flight plan that is not free triggers the
 * take-off; in the air only fighters look for targets. stopLanding turns a landing back into a
 * take-off, which endTakeOffOrLanding later completes like any other.
 */
using com.stonecrow.vyr.entities.battle.flight;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>Fighters and bombers fly in state 0 and stand at their airport in state 1.</remarks>
public static partial class UnitAct
{
    /// <summary>The decisions of a fighter or bomber.</summary>
    public static void thinkFlight(Battle battle, Unit un)
    {
        if (un.State == Unit.STATE_SPECIAL)
        {
            thinkOfTakeOff(battle, un);
        }
        else
        {
            thinkInFlight(battle, un);
        }

        if (isChangingMode(un) && un.SiegeStage == Unit.SIEGE_STAGE_TRANSFORM)
        {
            endTakeOffOrLanding(battle, un);
        }
    }

    /// <summary>A plane that is about to touch down starts again, in as much time as it has spent on it.</summary>
    internal static void stopLanding(Battle battle, Unit un)
    {
        if (!isChangingMode(un) || un.State != Unit.STATE_USUAL)
        {
            return;
        }

        // The transformation has not begun, so dropping the flag is enough to call the landing
        // off.
        if (un.SiegeStage != Unit.SIEGE_STAGE_TRANSFORM)
        {
            un.Flag &= ~Unit.FLAG_MODE_CHANGE;
            return;
        }

        // Think keeps only the low eight bits of a tick, and the byte cast undoes the wrap: at
        // tick 300 a Think of 54 means 310, so 10 ticks are left. With a TickToSpec of 40 the new
        // start then takes 30.
        int left = (byte)(un.Think - battle.GlobalTick);
        int duration = un.UnType.TickToSpec - left;
        countInAir(battle, un, UnitsAround.bucket(un.Y, battle.Map.HashH), UnitsAround.bucket(un.X, battle.Map.HashW), -1);
        // The plane counts as standing again, so the toggle at the end of the transformation
        // brings it back to flight.
        un.State = 1;
        un.Think = (sbyte)(battle.GlobalTick + duration);
        un.LastActionTick = battle.GlobalTick + duration - 1;
        battle.CommandAdd.addCommandUnitSiegeOff(un, duration);
    }

    private static void thinkOfTakeOff(Battle battle, Unit un)
    {
        FlightMap map = un.FlightMap;
        if (isChangingMode(un))
        {
            return;
        }

        // A plane standing outside the footprint of its airport drops its target and plans a
        // flight there.
        if (un.Airport != null && !isOver(un, un.Airport))
        {
            un.calcObjWithClose(null);
            un.ObjXPix = -1;
            map.FlightMode = FlightMap.FLIGHT_MODE_AIRPORT_CHANGE;
            map.TargetDistance = -1;
            un.OrientDest = FlightAct.buildFlightMap(battle, un);
            setUnDistanceAndUndergo(battle, un);
        }

        // Reads the plan after the block above, so a transfer planned there can start in the same
        // call.
        if (!map.Free)
        {
            startModeChange(un);
        }
    }

    /// <summary>
    /// The far edges are excluded: a building at X 10 with W 3 covers 10 to 12.
    /// </summary>
    private static bool isOver(Unit un, Building bu) =>
        un.X >= bu.X && un.X < bu.X + bu.BuType.W && un.Y >= bu.Y && un.Y < bu.Y + bu.BuType.H;

    private static void thinkInFlight(Battle battle, Unit un)
    {
        if (!isBusy(un))
        {
            setUnDistanceAndUndergo(battle, un);
        }

        if (un.UnType.Type != UnitType.UNIT_TYPE_FIGHTER)
        {
            return;
        }

        if (un.Obj != null)
        {
            checkDestination(battle, un, 0);
        }
        else if (!isBusy(un) && isHunting(un))
        {
            checkEnemy(battle, un, 0);
            if (un.Obj != null)
            {
                un.FlightMap.TargetDistance = -1;
                FlightAct.buildFlightMap(battle, un);
            }
        }
    }

    /// <summary>
    /// A mission counts only while ObjXPix is negative, so a plane sent to a set point does not
    /// pick its own targets.
    /// </summary>
    private static bool isHunting(Unit un)
    {
        FlightMap map = un.FlightMap;
        return !map.TakingOffOrLanding
            && (map.FlightMode == FlightMap.FLIGHT_MODE_PATROL || (map.FlightMode == FlightMap.FLIGHT_MODE_MISSION && un.ObjXPix < 0));
    }

    private static void endTakeOffOrLanding(Battle battle, Unit un)
    {
        int row = UnitsAround.bucket(un.Y, battle.Map.HashH);
        int column = UnitsAround.bucket(un.X, battle.Map.HashW);
        // Taken off the count before the toggle and put back after it, under the same row and
        // column.
        countInAir(battle, un, row, column, -1);
        toggleState(battle, un);
        countInAir(battle, un, row, column, 1);
        if (un.State == Unit.STATE_SPECIAL)
        {
            un.Occupation = Unit.OCCUPATION_GROUND;
            battle.CommandAdd.addCommandUnitOccupationChanged(un, un.Occupation);
        }
    }
}
