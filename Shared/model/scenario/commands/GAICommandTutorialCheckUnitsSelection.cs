/*
 * Adds a tutorial check of the unit selection for the picked units. If GAIAct.findPickedUnits
 * gives null, no command is added.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialCheckUnitsSelection : GAICommand
{
    public override int EntityType => 1336;

    public override void execute(Battle battle)
    {
        List<Unit> units = GAIAct.findPickedUnits(battle);
        if (units != null)
        {
            battle.CommandAdd.addCommandTutorialCheckUnitsSelection(units);
        }
    }
}
