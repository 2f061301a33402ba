/*
 * Sends the own side's camera to a cell, with a rotation, a distance and a duration; a command for
 * another side is passed over without a message.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCameraSet : GAICommand
{
    public override int EntityType => 1109;

    public float Distance { get; set; }
    public int Duration { get; set; }
    public int RotationY { get; set; }
    /// <summary>
    /// True unless the script sets it, so a script that leaves it out gets the shortest rotation.
    /// </summary>
    public bool ShortestRotation { get; set; } = true;
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // Only the cell and the duration are checked; RotationY and Distance go to
        // battle.CommandAdd as the script gives them.
        GAICheck.place(battle, X, Y);
        GAICheck.that(Duration >= 0, "Invalid duration = ", Duration);
        return -1;
    }

    public override void execute(Battle battle)
    {
        if (SideId == battle.OwnSide.Id)
        {
            battle.CommandAdd.addCommandSideCameraSet(
                battle.OwnSide, X, Y, RotationY, Distance, Duration, ShortestRotation);
        }
    }
}
