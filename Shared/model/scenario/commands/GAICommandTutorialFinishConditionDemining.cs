/*
 * Adds a tutorial finish condition for demining, with no area or type to narrow it.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionDemining : GAICommand
{
    public override int EntityType => 1358;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionDemining();
}
