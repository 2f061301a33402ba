/*
 * Asks battle.CommandAdd to clear the selection and changes nothing else in the battle itself.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSelectionClear : GAICommand
{
    public override int EntityType => 1152;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandSelectionClear();
}
