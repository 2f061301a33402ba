/*
 * Asks for the own side's camera to be saved for a later GAICommandCameraRestore; for another side
 * it does nothing.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCameraSave : GAICommand
{
    public override int EntityType => 1108;

    public override void execute(Battle battle)
    {
        if (SideId == battle.OwnSide.Id)
        {
            battle.CommandAdd.addCommandSideCameraSave(battle.OwnSide);
        }
    }
}
