/*
 * Turns an order for one cell into demining work. The unit ids are resolved by findUnits, whose
 * error goes back unchanged. Living units of the fortress, amphibian and claw types are passed on
 * to send; the others are skipped without an error, so the order succeeds even when nobody sweeps.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Sends sweepers to clear the mines around a cell.</summary>
public partial class AICommMineSweep : AIComm
{
    public override int Type => 5311;

    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override short execute(Battle battle)
    {
        short result = findUnits(battle, X, Y, Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        foreach (Unit un in units)
        {
            bool sweeper = un.UnType.Type is UnitType.UNIT_TYPE_FORTRESS or UnitType.UNIT_TYPE_AMPHIBIAN or UnitType.UNIT_TYPE_CLAW;
            if (un.Life >= 1 && sweeper)
            {
                send(battle, un);
            }
        }

        return SUCCESS;
    }

    /// <summary>One that is at work on a mine finishes it first.</summary>
    private void send(Battle battle, Unit un)
    {
        if (un.Task != Unit.TASK_MINE_DETECTING)
        {
            UnitAct.sendToWork(battle, un, X, Y, Unit.TASK_MINE_DETECTING, UnitTaskType.DEMINE);
        }
        else
        {
            un.DestX = X;
            un.DestY = Y;
            // With a mine in MineDetected the unit keeps its path and target, and only DestX and
            // DestY name the new cell. Without one the old path is dropped and the unit heads for
            // the new cell at once.
            if (un.MineDetected == null)
            {
                PathAct.cleanPath(battle, un, -1);
                UnitAct.setUnObjXY(battle, un, X, Y);
            }
        }

        if (battle.AlwaysDefend)
        {
            UnitAct.setDefend(battle, un, X, Y);
        }

        UnitOrders.acknowledge(battle, un);
    }
}
