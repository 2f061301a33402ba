/*
 * Adds the command that ends a tutorial step, which takes no data.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialEnd : GAICommand
{
    public override int EntityType => 1301;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialEnd();
}
