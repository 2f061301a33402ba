/*
 * Queues the command that resets the GUI layout, whichever side the script names.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandGUILayoutReset : GAICommand
{
    public override int EntityType => 1128;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandGUILayoutReset();
}
