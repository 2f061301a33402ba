using com.stonecrow.vyr.entities.battle.flight;
using static com.stonecrow.vyr.entities.battle.flight.FlightMap;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// A slot belongs to a plane, to a building that trains one for it, or to one whose plane is about to leave. Planes
/// without a slot have nowhere to land and leave the battle in the end.
/// </remarks>
public static partial class BuildingAct
{
    private const int AirportClasses = 3;

    /// <summary>
    /// Takes a slot at the airport that suits best, for the plane that a building trains or lets out, or for a plane.
    /// Who doesn't train takes one, if need be, from a building that does. Absent when there is none.
    /// </summary>
    /// <param name="bu">Absent when the slot is for the plane <paramref name="un"/>.</param>
    public static AirportSlot findAirportSlot(Battle battle, Building bu, bool isTraining, Unit un, sbyte type)
    {
        BattleSide side = bu != null ? bu.Side : un.Side;
        for (int i = 0; i < AirportClasses; i++)
        {
            Building airport = findNearestAirport(battle, side, bu?.X ?? un.X, bu?.Y ?? un.Y, type, i);
            AirportSlot slot = airport == null ? null : Array.Find(airport.AirportSlots, slot => slot.Free);
            if (slot != null)
            {
                take(slot, bu, isTraining, un);
                airport.AirportSlotsOccupied++;
                setAirportTypePreferred(battle, airport);
                return slot;
            }
        }

        return un == null && isTraining ? null : takeOver(battle, side, bu, isTraining, un);
    }

    /// <summary>An airport prefers the kind of plane that has all its taken slots, and none if they are mixed.</summary>
    public static void setAirportTypePreferred(Battle battle, Building airport)
    {
        airport.AirportTypePreferred = 0;
        sbyte preferred = 0;
        foreach (AirportSlot slot in airport.AirportSlots)
        {
            UnitType holder = slot.Un?.UnType ?? slot.Barracks?.CurrTrain ?? slot.BarracksMoveOut?.CurrMoveOut;
            sbyte type = holder?.Type ?? 0;
            if (type != 0 && preferred != 0 && type != preferred)
            {
                return;
            }

            preferred = type != 0 ? type : preferred;
        }

        airport.AirportTypePreferred = preferred;
    }

    /// <summary>Gives a slot that has become free to a plane without one, in the air or still to come. False when there is none.</summary>
    public static bool findPlaneForSlot(Battle battle, Building airport, AirportSlot slot)
    {
        if (!giveToPlane(battle, airport, slot) && !giveToBuilding(airport.Side, slot))
        {
            return false;
        }

        setAirportTypePreferred(battle, airport);
        airport.AirportSlotsOccupied++;
        return true;
    }

    /// <summary>Finds a new home for a plane whose airport is lost; without one it fights on or leaves.</summary>
    public static void sendPlaneToNewSlot(Battle battle, Unit plane)
    {
        UnitAct.stopLanding(battle, plane);
        FlightMap map = plane.FlightMap;
        if (findAirportSlot(battle, null, true, plane, plane.UnType.Type) != null)
        {
            if (mayChangeAirport(plane))
            {
                plane.ObjXPix = -1;
                changeCourse(battle, plane, FLIGHT_MODE_AIRPORT_CHANGE);
            }

            return;
        }

        bool hasEnergy = plane.Energy >= 1;
        bool fights = plane.Moving && hasEnergy && map.FlightMode is FLIGHT_MODE_MISSION or FLIGHT_MODE_PATROL;
        if (plane.Life < 1 || map.FlightMode == FLIGHT_MODE_AWAY || fights)
        {
            return;
        }

        map.TargetDistance = -1;
        if (hasEnergy && plane.UnType.Type != UnitType.UNIT_TYPE_BOMBER)
        {
            UnitAct.checkEnemy(battle, plane, 0);
            changeCourse(battle, plane, plane.Obj != null ? FLIGHT_MODE_MISSION : FLIGHT_MODE_AWAY);
        }
        else
        {
            changeCourse(battle, plane, FLIGHT_MODE_AWAY);
        }
    }

    /// <summary>Offers a slot again that its holder has left.</summary>
    internal static void releaseSlot(Battle battle, AirportSlot slot)
    {
        slot.Bu.AirportSlotsOccupied--;
        setAirportTypePreferred(battle, slot.Bu);
        findPlaneForSlot(battle, slot.Bu, slot);
    }

    private static bool isOpenAirport(Building bu) =>
        bu is { Life: > 0, State: Building.STATE_ACTIVE } && bu.BuType.Type == BuildingType.BU_TYPE_AIRPORT;

    /// <summary>Airports with the same kind of plane come first, then those without preference, then all others.</summary>
    private static int classOf(Building airport, sbyte type) =>
        airport.AirportTypePreferred == 0 ? 1 : airport.AirportTypePreferred == type ? 0 : 2;

    private static Building findNearestAirport(Battle battle, BattleSide side, int x, int y, sbyte type, int airportClass)
    {
        Building nearest = null;
        int least = int.MaxValue;
        foreach (Building bu in side.Buildings)
        {
            if (!isOpenAirport(bu) || bu.AirportSlotsOccupied >= FlightAct.AIRPORT_SLOTS_COUNT || classOf(bu, type) != airportClass)
            {
                continue;
            }

            int distance = CheckAndCalc.calcDistanceSight(battle.MiscData, x, y, bu.X, bu.Y);
            if (distance < least)
            {
                nearest = bu;
                least = distance;
            }
        }

        return nearest;
    }

    private static void take(AirportSlot slot, Building bu, bool isTraining, Unit un)
    {
        if (bu == null)
        {
            giveTo(un, slot);
        }
        else if (isTraining)
        {
            slot.Barracks = bu;
        }
        else
        {
            slot.BarracksMoveOut = bu;
        }
    }

    private static void giveTo(Unit un, AirportSlot slot)
    {
        slot.Un = un;
        un.Airport = slot.Bu;
        un.AirportSlot = slot;
    }

    private static AirportSlot takeOver(Battle battle, BattleSide side, Building bu, bool isTraining, Unit un)
    {
        foreach (Building airport in side.Buildings)
        {
            AirportSlot slot = isOpenAirport(airport) ? Array.Find(airport.AirportSlots, slot => slot.FreePartially) : null;
            if (slot != null)
            {
                Building loser = slot.Barracks;
                loser.SlotForTrain = null;
                postponeTraining(battle, loser);
                slot.Barracks = null;
                take(slot, bu, isTraining, un);
                setAirportTypePreferred(battle, airport);
                return slot;
            }
        }

        return null;
    }

    /// <summary>A plane that has lost its slot goes back to the queue, and something else is trained.</summary>
    private static void postponeTraining(Battle battle, Building barracks)
    {
        battle.CommandAdd.addCommandBuildingCancelTrain(barracks, barracks.CurrTrain);
        clearUnitTrain(battle, barracks, true);
        startUnitTrain(battle, barracks, barracks.Queue, false);
    }

    private static bool giveToPlane(Battle battle, Building airport, AirportSlot slot)
    {
        foreach (Unit un in airport.Side.Units)
        {
            if (un is { Life: >= 1, AirportSlot: null } && UnitAct.isPlane(un))
            {
                giveTo(un, slot);
                if (mayChangeAirport(un))
                {
                    changeCourse(battle, un, FLIGHT_MODE_AIRPORT_CHANGE);
                }

                return true;
            }
        }

        return false;
    }

    private static bool giveToBuilding(BattleSide side, AirportSlot slot)
    {
        foreach (Building bu in side.Buildings)
        {
            if (bu is not { Life: > 0 })
            {
                continue;
            }

            if (bu.CurrTrain != null && UnitAct.isPlane(bu.CurrTrain) && bu.SlotForTrain == null)
            {
                bu.SlotForTrain = slot;
                slot.Barracks = bu;
                return true;
            }

            if (bu.CurrMoveOut != null && UnitAct.isPlane(bu.CurrMoveOut) && bu.SlotForMoveOut == null)
            {
                bu.SlotForMoveOut = slot;
                slot.BarracksMoveOut = bu;
                return true;
            }
        }

        return false;
    }

    /// <summary>A plane on a mission or on patrol doesn't break it off for a new home.</summary>
    private static bool mayChangeAirport(Unit plane) =>
        !plane.Moving || plane.FlightMap.FlightMode
            is FLIGHT_MODE_AWAY or FLIGHT_MODE_HOME or FLIGHT_MODE_AIRPORT_CHANGE or FLIGHT_MODE_FROM_FACTORY;

    private static void changeCourse(Battle battle, Unit plane, sbyte mode)
    {
        bool standing = !plane.Moving;
        plane.FlightMap.FlightMode = mode;
        short orient = FlightAct.buildFlightMap(battle, plane);
        if (standing)
        {
            plane.OrientDest = orient;
        }
    }

    /// <summary>The planes of its old side leave an airport that has gone over to another one, whose own may come.</summary>
    internal static void passSlots(Battle battle, Building airport)
    {
        evacuateSlots(battle, airport);
        airport.AirportSlotsOccupied = 0;
        foreach (AirportSlot slot in airport.AirportSlots)
        {
            slot.Un = null;
            slot.Barracks = slot.BarracksMoveOut = null;
        }

        setAirportTypePreferred(battle, airport);
        foreach (AirportSlot slot in airport.AirportSlots)
        {
            findPlaneForSlot(battle, airport, slot);
        }
    }

    /// <summary>What a building makes for its old side's airports needs room at those of its new one.</summary>
    private static void passReservations(Battle battle, Building bu)
    {
        if (bu.SlotForMoveOut is { } leaving)
        {
            leaving.BarracksMoveOut = null;
            releaseSlot(battle, leaving);
            findSlotForMoveOut(battle, bu);
        }

        if (bu.SlotForTrain is { } training)
        {
            training.Barracks = null;
            releaseSlot(battle, training);
            findSlotForTraining(battle, bu);
        }
    }

    private static void evacuateSlots(Battle battle, Building airport)
    {
        foreach (AirportSlot slot in airport.AirportSlots)
        {
            if (slot.Un != null)
            {
                slot.Un.Airport = null;
                slot.Un.AirportSlot = null;
                sendPlaneToNewSlot(battle, slot.Un);
            }
            else if (slot.Barracks != null)
            {
                findSlotForTraining(battle, slot.Barracks);
            }
            else if (slot.BarracksMoveOut != null)
            {
                findSlotForMoveOut(battle, slot.BarracksMoveOut);
            }
        }
    }

    private static void findSlotForTraining(Battle battle, Building bu)
    {
        bu.SlotForTrain = findAirportSlot(battle, bu, true, null, bu.CurrTrain.Type);
        if (bu.SlotForTrain == null)
        {
            postponeTraining(battle, bu);
        }
    }

    private static void findSlotForMoveOut(Battle battle, Building bu) =>
        bu.SlotForMoveOut = findAirportSlot(battle, bu, false, null, bu.CurrMoveOut.Type);
}
