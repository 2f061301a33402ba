/*
 * Adds a tutorial finish condition for mining, with no area or type to narrow it.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionMining : GAICommand
{
    public override int EntityType => 1359;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionMining();
}
