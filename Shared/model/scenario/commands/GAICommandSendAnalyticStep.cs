/*
 * Adds an analytic step command with StepId to the battle through CommandAdd. verifyVariables
 * wants StepId above zero, so 1 is the lowest id that passes.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSendAnalyticStep : GAICommand
{
    public override int EntityType => 1175;

    public int StepId { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(StepId > 0, "Invalid stepId = ", StepId);
        return -1;
    }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandSendAnalyticStep(StepId);
}
