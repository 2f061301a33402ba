/*
 * Queues the command that disables camera translation for the own side, and does nothing when the
 * script command belongs to another side.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCameraTranslateDisable : GAICommand
{
    public override int EntityType => 1110;

    public override void execute(Battle battle)
    {
        if (SideId == battle.OwnSide.Id)
        {
            battle.CommandAdd.addCommandSideCameraTranslateDisable(battle.OwnSide);
        }
    }
}
