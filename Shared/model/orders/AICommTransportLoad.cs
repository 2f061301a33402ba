/*
 * Gives a load or unload task to those of the chosen units whose current state has the matching
 * ability. Units without it are skipped, and an Act other than the two known values changes
 * nothing; both cases still return SUCCESS.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;
using static com.stonecrow.vyr.entities.UnitStateSpecType;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Lets transports take on the units around them, or put theirs down.</summary>
public partial class AICommTransportLoad : AIComm
{
    private const sbyte Unload = 0;
    private const sbyte Load = 1;

    public override int Type => 5707;

    public sbyte Act { get; set; }
    public int[] Units { get; set; }

    public override short execute(Battle battle)
    {
        short result = findUnits(battle, findSide(battle), Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        foreach (Unit un in units)
        {
            // Spec is a set of bits, so one state may allow loading, unloading, both or neither;
            // each act tests its own bit.
            int abilities = un.stateType().Spec;
            if (Act == Load && (abilities & SPEC_LOAD) != 0)
            {
                UnitAct.setTransportLoadTask(battle, un);
                UnitAct.setUnitsLoading(battle, un);
            }
            else if (Act == Unload && (abilities & SPEC_UNLOAD) != 0)
            {
                UnitAct.setTransportUnLoadTask(battle, un);
            }
        }

        return SUCCESS;
    }
}
