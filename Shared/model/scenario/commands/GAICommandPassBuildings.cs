/*
 * Hands living buildings of one side to another and puts them into base BaseTo. Which ones are
 * meant depends on Picked: either the current pick in battle.QuestDynamics or the buildings of
 * base BaseFrom.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPassBuildings : GAICommand
{
    public override int EntityType => 1143;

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

    /// <summary>Buildings for which the other side has no room stay where they are.</summary>
    public override void execute(Battle battle)
    {
        if (!battle.Sides.TryGetValue(SideTo, out BattleSide to))
        {
            battle.Logger.error("Buildings can't pass to the unknown side " + SideTo);
            return;
        }

        BattleSide from = battle.Sides[SideId];
        for (int i = 0; i < from.Buildings.Length; i++)
        {
            Building bu = from.Buildings[i];
            if (bu is not { Life: >= 1 } || !isMeant(battle, bu))
            {
                continue;
            }

            // Within one side there is nothing to hand over, so only the base changes. Otherwise
            // the base is set only after a successful transfer.
            if (from == to || GAIAct.passBuilding(battle, from, i, to))
            {
                bu.Base = BaseTo;
            }
        }
    }

    /// <summary>
    /// With Picked set, BaseFrom plays no part, and without a current pick no building is meant.
    /// </summary>
    private bool isMeant(Battle battle, Building bu) =>
        Picked != 0 ? battle.QuestDynamics?.Buildings.Contains(bu) == true : bu.Base == BaseFrom;
}
