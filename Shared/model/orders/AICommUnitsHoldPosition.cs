using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Lets units stop and fight only from where they stand.</summary>
public partial class AICommUnitsHoldPosition : AIComm
{
    public override int Type => 5304;

    public int[] Units { get; set; }

    /// <summary>A faulty list counts up to the fault, as with <see cref="AICommUnitsStop"/>.</summary>
    public override short execute(Battle battle)
    {
        short result = findUnits(battle, findSide(battle), Units, out List<Unit> units);
        foreach (Unit un in units)
        {
            if (un.Life >= 1 && un.TaskVisual != UnitTaskType.HOLD_POSITION && !UnitAct.isPlane(un))
            {
                UnitOrders.release(battle, un);
                UnitOrders.halt(battle, un);
                UnitAct.setUnTaskVisual(battle, un, UnitTaskType.HOLD_POSITION);
            }
        }

        return result == ERROR_NC_ILLEGAL_SIDE ? SUCCESS : result;
    }
}
