/*
 * Advances jumping units and flying planes by one tick per call. jump counts StepCur through rest,
 * flight and rest, changing the occupied cell when the first rest ends. fly counts StepCurr within
 * the current segment and lets that segment place the plane, then moves on to the next segment or,
 * when the plan is free, hands over to endFlight. That method settles whether the plane dies,
 * lands or has to change airport.
 */
using com.stonecrow.vyr.entities.battle.flight;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>One tick of a jump: a rest on the ground, the flight into the next cell and another rest.</summary>
    public static void jump(Battle battle, Unit un)
    {
        int rest = un.Side.JumpDelay;
        if (un.StepCur == rest)
        {
            // The old cell must be cleared before the move, because getUnitCell finds the cell
            // from the unit's position.
            getUnitCell(battle, un).Dynamic = null;
            moveToNextCell(battle, un);
            getUnitCell(battle, un).Dynamic = un;
            un.Flag &= ~Unit.FLAG_NEXT_CELL;
            FlagAct.attackBonusUnit(battle, un, true);
        }

        un.StepCur++;
        int landing = un.JumpLength - rest;
        // With a rest of 2 and a JumpLength of 10, steps 3 to 8 are flight and length is 6. The
        // condition also keeps length above zero for the divisions below.
        if (un.StepCur > rest && un.StepCur <= landing)
        {
            int length = landing - rest;
            int half = battle.FeaturesForPathfinding && (un.WalkCrossFlag & Unit.WALK_CROSS_FROM) != 0 ? 50 : 0;
            // The unit already belongs to the new cell, so its offset starts negative and shrinks:
            // -5/6 of JumpDx at step 3, zero at step 8.
            un.Dx = (short)((un.StepCur - landing) * un.JumpDx / length + half);
            un.Dy = (short)((un.StepCur - landing) * un.JumpDy / length + half);
            battle.CommandAdd.addCommandUnitJump(un, un.XVisual, un.YVisual, un.StepCur - rest, length);
        }

        if (un.StepCur == 1)
        {
            battle.CommandAdd.addCommandUnitJumpStart(un);
        }

        un.LastActionTick = battle.GlobalTick;
        if (un.StepCur >= un.JumpLength)
        {
            un.StepCur = 0;
            un.Flag &= ~Unit.FLAG_JUMP;
        }
    }

    /// <summary>One tick of a plane along its flight plan.</summary>
    public static void fly(Battle battle, Unit un)
    {
        FlightMap map = un.FlightMap;
        map.StepCurr++;
        if (map.SegCurr < map.Segments.Count)
        {
            map.Segments[map.SegCurr].nextStep(battle, un, map.StepCurr);
        }

        if (map.Free)
        {
            if (un.Life > 0)
            {
                endFlight(battle, un);
            }
        }
        else if (map.StepCurr >= map.Segments[map.SegCurr].Length)
        {
            map.SegCurr++;
            map.StepCurr = 0;
            // A mission becomes a flight home once its next segment is one that slows down.
            if (map.FlightMode == FlightMap.FLIGHT_MODE_MISSION
                && map.Segments[map.SegCurr] is FlightSegmentAccelerate { Accelerating: false })
            {
                map.FlightMode = FlightMap.FLIGHT_MODE_HOME;
            }
        }
    }

    private static void endFlight(Battle battle, Unit un)
    {
        FlightMap map = un.FlightMap;
        if (map.FlightMode == FlightMap.FLIGHT_MODE_AWAY)
        {
            startUnitDying(battle, un, WeaponType.SHELL_CATEGORY_ROCKET, null, null);
            return;
        }

        // A plan that ends without a landing needs nothing more here.
        if (!map.Landing)
        {
            return;
        }

        AirportSlot slot = un.AirportSlot;
        if (slot == null)
        {
            map.FlightMode = FlightMap.FLIGHT_MODE_AWAY;
        }
        else if (un.XLogic == un.Airport.X * 100 + slot.X && un.YLogic == un.Airport.Y * 100 + slot.Y)
        {
            // Touchdown needs an exact match with the slot, in hundredths of a cell: airport X 12
            // and slot X 50 ask for 1250.
            startModeChange(un);
        }
        else
        {
            map.FlightMode = FlightMap.FLIGHT_MODE_AIRPORT_CHANGE;
            un.ObjXPix = -1;
        }
    }
}
