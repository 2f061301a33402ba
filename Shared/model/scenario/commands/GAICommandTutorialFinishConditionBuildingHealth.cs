/*
 * Adds a tutorial finish condition on the health of the picked building, which
 * GAIAct.findPickedBuilding looks up at the moment of execution.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBuildingHealth : GAICommand
{
    public override int EntityType => 1354;

    public sbyte Health { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // Both ends count as valid, so 0 and 100 pass.
        GAICheck.that(Health is >= 0 and <= 100, "Invalid health = ", Health);
        return -1;
    }

    public override void execute(Battle battle) =>
        battle.CommandAdd.addCommandTutorialFinishConditionBuildingHealth(GAIAct.findPickedBuilding(battle), Health);
}
