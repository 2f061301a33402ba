/*
 * Passes State on as a mode command to the listed units, after checking first the order as a whole
 * and then each unit by itself. An error from findUnits ends the order before any command is
 * given. A unit that obeys turns down is passed over silently, so the result is SUCCESS even when
 * none has switched.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;
using static com.stonecrow.vyr.entities.UnitStateSpecType;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Switches a mode of units: siege, shield, fog, buff, hiding, holding fire.</summary>
public partial class AICommUnitsSpec : AIComm
{
    public override int Type => 5302;

    public int State { get; set; }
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
            // The energy must exceed the limit: with ShieldFogActEnergy at 40, a unit with 40
            // stays as it is.
            if (obeys(un))
            {
                UnitAct.giveSiegeModeCommand(battle, un, State);
            }
        }

        return SUCCESS;
    }

    /// <summary>Abilities that are no modes, and several at once, can't be switched.</summary>
    private bool obeys(Unit un) => State switch
    {
        SPEC_TO_SHIELD or SPEC_TO_FOG or SPEC_TO_BUFF => un.Energy > un.Side.ShieldFogActEnergy,
        SPEC_HIDE => un.TaskVisual != UnitTaskType.HIDE,
        SPEC_UNHIDE => un.TaskVisual == UnitTaskType.HIDE,
        SPEC_DONT_SHOOT => un.TaskVisual != UnitTaskType.DONT_SHOOT,
        SPEC_CAN_SHOOT => un.TaskVisual == UnitTaskType.DONT_SHOOT,
        SPEC_TO_SIEGE or SPEC_FROM_SIEGE or SPEC_FROM_SHIELD or SPEC_FROM_FOG or SPEC_FROM_BUFF => true,
        _ => false,
    };
}
