/*
 * Runs the tick of a plane from upkeep to weapons. unitThinkAir first repairs and replans, then
 * settles energy and visibility, starts a pending transformation, and only then decides on
 * movement and fire. The order matters, because planFlight can raise the mode-change flag that
 * startTransform picks up in the same tick, and Moving is worked out from the plan as it stands
 * after these steps.
 */
using com.stonecrow.vyr.entities.battle.flight;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>One tick of a fighter or a bomber, up to its decision.</summary>
    public static void unitThinkAir(Battle battle, Unit un)
    {
        if (un.Life < un.UnType.Life && un.State == Unit.STATE_SPECIAL && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0 && isSupplied(un))
        {
            UnitAct.regenerate(battle, un);
        }

        if (!UnitAct.isBusy(un) && un.State == Unit.STATE_USUAL && un.FlightMap.Free)
        {
            planFlight(battle, un);
        }

        UnitStateType state = un.stateType();
        // A state that regenerates energy does not also waste it: the waste branch is reached only
        // with EnRegen below 1.
        if (state.EnRegen >= 1)
        {
            if (un.Energy < state.EnMax && isSupplied(un))
            {
                UnitAct.energyRegenerate(battle, un);
            }
        }
        else if (state.EnWaste > 0 && un.Energy >= 1)
        {
            UnitAct.energySpend(battle, un);
            // Energy was at least 1 before spending, so this fires on the tick the tank runs dry
            // and not on the empty ticks after it.
            if (un.Energy == 0 && isFighter(un))
            {
                returnEmpty(battle, un);
            }
        }

        if (un.Energy == 0 || isSightPhase(battle, un, 0))
        {
            UnitAct.setVisibility(battle, un, false);
        }

        if ((un.Flag & Unit.FLAG_MODE_CHANGE) != 0 && un.SiegeStage != Unit.SIEGE_STAGE_TRANSFORM)
        {
            startTransform(battle, un);
        }

        if (thinksNow(battle, un))
        {
            UnitAct.thinkFlight(battle, un);
        }

        // A resting plane starts only once it has turned to OrientDest; one already moving keeps
        // moving while it still turns. A plan that is flown out ends the movement.
        un.Moving = un.State == Unit.STATE_USUAL && !UnitAct.isBusy(un) && !un.FlightMap.Free && (un.Moving || un.Orient == un.OrientDest);
        if (un.State == Unit.STATE_USUAL)
        {
            UnitAct.thinkWeapons(battle, un);
        }

        if (!UnitAct.isBusy(un) && thinksNow(battle, un))
        {
            thinkIn(battle, un, un.stateType().Speed);
        }
    }

    private static void planFlight(Battle battle, Unit un)
    {
        if (isFighter(un))
        {
            if (un.Obj == null)
            {
                // A negative ObjXPix means no aim, so findTarget picks the airport slot; in patrol
                // mode the next route point is filled in instead.
                un.ObjXPix = -1;
            }
        }
        else if (un.Airport == null)
        {
            un.FlightMap.FlightMode = FlightMap.FLIGHT_MODE_AWAY;
        }

        short orient = FlightAct.buildFlightMap(battle, un);
        // In the air the planner sets the turn itself, so the returned heading is used only for a
        // plane at rest.
        if (!un.Moving)
        {
            un.OrientDest = orient;
        }
    }

    /// <summary>Out of fuel a fighter breaks off and flies home, or away for good without a home.</summary>
    private static void returnEmpty(Battle battle, Unit un)
    {
        FlightMap map = un.FlightMap;
        // A plane already on its way home or away keeps its plan; replanning would restart its
        // leg.
        if (map.FlightMode is FlightMap.FLIGHT_MODE_AWAY or FlightMap.FLIGHT_MODE_HOME or FlightMap.FLIGHT_MODE_AIRPORT_CHANGE)
        {
            return;
        }

        un.calcObjWithClose(null);
        if (un.Airport != null && un.Airport.Life > 0)
        {
            map.FlightMode = FlightMap.FLIGHT_MODE_HOME;
        }
        else
        {
            map.FlightMode = FlightMap.FLIGHT_MODE_AWAY;
            map.TargetDistance = -1;
        }

        FlightAct.buildFlightMap(battle, un);
        if (un.Side == battle.OwnSide)
        {
            battle.CommandAdd.addCommandUnitOutOfFuel(un);
        }
    }

    private static void startTransform(Battle battle, Unit un)
    {
        UnitAct.startSiegeTransform(battle, un);
        // Unless the transformation has put the plane into the special state, it only turns to
        // line up with its slot, and its occupation stays as it is.
        if (un.State != Unit.STATE_SPECIAL)
        {
            un.OrientDest = un.AirportSlot.Orient;
            return;
        }

        un.Occupation = isFighter(un) ? Unit.OCCUPATION_AIR_FIGHTER : Unit.OCCUPATION_AIR_BOMBER;
        battle.CommandAdd.addCommandUnitOccupationChanged(un, un.Occupation);
    }

    private static bool isSupplied(Unit un) => un.Airport != null && un.Airport.Energy >= 1;

    private static bool isFighter(Unit un) => un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER;
}
