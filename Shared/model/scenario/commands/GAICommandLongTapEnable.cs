/*
 * Queues the command that enables the long tap, whichever side the script names.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandLongTapEnable : GAICommand
{
    public override int EntityType => 1370;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandLongTapEnable();
}
