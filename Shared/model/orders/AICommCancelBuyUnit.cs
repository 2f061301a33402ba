/*
 * Takes one unit back out of a building's queue and returns its price. TrainingOrder finds the
 * unit type and the building and tests the owner; cancel then changes the queue and the gold.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Cancels a unit that was bought, for its full price.</summary>
public partial class AICommCancelBuyUnit : AIComm
{
    public override int Type => 5406;

    /// <summary>A negative id leaves the choice of the building to the battle.</summary>
    public int Bu { get; set; }
    public int UnType { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        // The method passed in chooses the building when the order names none.
        short result = TrainingOrder.find(
            battle, side, UnType, Bu, BuildingAct.findBarracksToCancel, out UnitType type, out Building bu);
        if (result != SUCCESS)
        {
            return result;
        }

        // The order's own Bu is overwritten before the tests below, so even a refused order
        // carries the recorded id.
        Bu = TrainingOrder.record(battle, Bu, bu);
        result = TrainingOrder.checkOwner(side, bu);
        if (result != SUCCESS)
        {
            return result;
        }

        return TrainingOrder.trains(bu) ? cancel(battle, side, bu, type) : ERROR_BUY_INVALID_BARRACKS;
    }

    private short cancel(Battle battle, BattleSide side, Building bu, UnitType type)
    {
        // Removal comes first, because its count decides about the refund: with no such unit in
        // the queue, nothing is paid.
        if (BuildingAct.removeFromQueue(battle, bu, bu.Queue, type, 1) == 0)
        {
            return ERROR_NC_CANCEL_BUY_NOBODY;
        }

        book(battle, side, type.Price);
        BuildingAct.noteCancelled(battle, bu, type);
        return SUCCESS;
    }
}
