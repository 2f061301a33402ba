/*
 * Transfers living units between sides, or between bases of one side when SideTo is the command's
 * own side. Units are chosen from the current pick or by base, and the unit figures of both sides
 * are sent out at the end.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPassUnits : GAICommand
{
    public override int EntityType => 1144;

    public sbyte BaseFrom { get; set; }
    public sbyte BaseTo { get; set; }
    public sbyte Picked { get; set; }
    public int SideTo { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.passing(battle, SideTo, BaseFrom, BaseTo);
        return -1;
    }

    /// <summary>Units for which the other side has no room stay where they are.</summary>
    public override void execute(Battle battle)
    {
        if (!battle.Sides.TryGetValue(SideTo, out BattleSide to))
        {
            battle.Logger.error("Units can't pass to the unknown side " + SideTo);
            return;
        }

        BattleSide from = battle.Sides[SideId];
        for (int i = 0; i < from.Units.Length; i++)
        {
            Unit un = from.Units[i];
            // Slots of the unit array may be empty or hold dead units; both are passed over.
            if (un is not { Life: >= 1 } || !isMeant(battle, un))
            {
                continue;
            }

            if (from == to || GAIAct.passUnit(battle, from, i, to))
            {
                un.Base = BaseTo;
            }
        }

        // Sent after the loop so that the totals include all transfers, and sent even if no unit
        // has moved.
        battle.CommandAdd.addCommandSideUnits(from, from.Cp, from.HQUnitsTotal);
        battle.CommandAdd.addCommandSideUnits(to, to.Cp, to.HQUnitsTotal);
    }

    /// <summary>
    /// A nonzero Picked relies on an earlier pick command; a missing pick matches nothing.
    /// </summary>
    private bool isMeant(Battle battle, Unit un) =>
        Picked != 0 ? battle.QuestDynamics?.Units.Contains(un) == true : un.Base == BaseFrom;
}
