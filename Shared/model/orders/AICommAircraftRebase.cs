/*
 * Moves planes of the ordering side to another airport. The order first checks that the airport is
 * open to the side, then resolves the unit ids and moves the planes in the order named until the
 * slots run out. Each move changes the counts and slots of both airports.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Gives planes another airport, as many as find room there.</summary>
public partial class AICommAircraftRebase : AIComm
{
    public override int Type => 5309;

    public int BuId { get; set; }
    public int[] Units { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        Building airport = battle.Dynamics.GetValueOrDefault(BuId) as Building;
        // A missing side passes here so that findUnits can report it as an invalid side.
        if (side != null && !isOpen(airport, side))
        {
            return ERROR_NC_AIR_REBASE_BU_ILLEGAL;
        }

        short result = findUnits(battle, side, Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        foreach (Unit un in units)
        {
            // Checked for each unit because every move raises the count. With two places left and
            // three planes, two move, the third stays, and the order still succeeds.
            if (airport.AirportSlotsOccupied >= FlightAct.AIRPORT_SLOTS_COUNT)
            {
                break;
            }

            // findUnits also returns dead units, and a plane already based here must not be
            // counted twice.
            if (un.Life >= 1 && UnitAct.isPlane(un) && un.Airport != airport)
            {
                rebase(battle, un, airport);
            }
        }

        return SUCCESS;
    }

    private static bool isOpen(Building airport, BattleSide side) =>
        airport is { Life: > 0, State: Building.STATE_ACTIVE } && airport.Side == side
        && airport.BuType.Type == BuildingType.BU_TYPE_AIRPORT;

    private static void rebase(Battle battle, Unit un, Building airport)
    {
        // The old airport gives up its count and slot before the unit's references are
        // overwritten, as they are the way to reach it.
        if (un.Airport != null)
        {
            un.Airport.AirportSlotsOccupied--;
        }

        if (un.AirportSlot != null)
        {
            un.AirportSlot.Un = null;
        }

        un.Airport = airport;
        airport.AirportSlotsOccupied++;
        un.AirportSlot = Array.Find(airport.AirportSlots, slot => slot.Free);
        // With no free slot found, the plane belongs to the airport but holds no slot.
        if (un.AirportSlot != null)
        {
            un.AirportSlot.Un = un;
        }

        BuildingAct.setAirportTypePreferred(battle, airport);
    }
}
