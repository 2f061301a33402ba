/*
 * Asks for the own side's camera to be restored over Duration, the counterpart of
 * GAICommandCameraSave.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCameraRestore : GAICommand
{
    public override int EntityType => 1107;

    public int Duration { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Duration >= 0, "Invalid duration = ", Duration);
        return -1;
    }

    public override void execute(Battle battle)
    {
        // Only the own side has its camera here, so a command for another side does nothing, even
        // in a mission.
        if (SideId == battle.OwnSide.Id)
        {
            battle.CommandAdd.addCommandSideCameraRestore(battle.OwnSide, Duration);
        }
    }
}
