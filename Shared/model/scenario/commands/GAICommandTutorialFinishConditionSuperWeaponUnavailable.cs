/*
 * Adds a tutorial finish condition about the super weapon being unavailable, which needs no values
 * from the script.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionSuperWeaponUnavailable : GAICommand
{
    public override int EntityType => 1367;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionSuperWeaponUnavailable();
}
