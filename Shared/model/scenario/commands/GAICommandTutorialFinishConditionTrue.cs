/*
 * Adds the tutorial finish condition named True, which depends on no values from the script.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionTrue : GAICommand
{
    public override int EntityType => 1350;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionTrue();
}
