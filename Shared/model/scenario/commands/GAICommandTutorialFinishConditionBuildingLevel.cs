/*
 * Adds a tutorial finish condition on the level of the picked building, which is looked up when
 * the command runs.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBuildingLevel : GAICommand
{
    public override int EntityType => 1355;

    public sbyte Level { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // Five levels pass, 0 to 4 with both ends included.
        GAICheck.that(Level is >= 0 and <= 4, "Invalid level = ", Level);
        return -1;
    }

    public override void execute(Battle battle) =>
        battle.CommandAdd.addCommandTutorialFinishConditionBuildingLevel(GAIAct.findPickedBuilding(battle), Level);
}
