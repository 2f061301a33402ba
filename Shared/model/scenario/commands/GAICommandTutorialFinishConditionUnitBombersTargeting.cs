/*
 * Adds a tutorial finish condition on the targeting of the picked bombers. When findPickedUnits
 * returns null, no condition is added.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitBombersTargeting : GAICommand
{
    public override int EntityType => 1361;

    public override void execute(Battle battle)
    {
        List<Unit> units = GAIAct.findPickedUnits(battle);
        if (units != null)
        {
            battle.CommandAdd.addCommandTutorialFinishConditionUnitBombersTargeting(units);
        }
    }
}
