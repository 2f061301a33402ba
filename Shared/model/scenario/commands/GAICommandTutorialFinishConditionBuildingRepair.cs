/*
 * Adds a tutorial finish condition for repairing the building that GAIAct.findPickedBuilding finds
 * when the command runs.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBuildingRepair : GAICommand
{
    public override int EntityType => 1356;

    public override void execute(Battle battle) =>
        battle.CommandAdd.addCommandTutorialFinishConditionBuildingRepair(GAIAct.findPickedBuilding(battle));
}
