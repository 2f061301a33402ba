/*
 * Binds script jumps to the capture of flags and check points on a cell. execute passes this
 * command to bind, which stores it in the matching objects as their Jump, in place of an earlier
 * one.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandFlagJump : GAICommand
{
    public override int EntityType => 1169;

    public FlagJumpSide[] Sides { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandFlagJump copy = (GAICommandFlagJump)base.cloneMe();
        copy.Sides = GAICopy.of(Sides);
        return copy;
    }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y);
        return -1;
    }

    public override void execute(Battle battle) => bind(battle, X, Y, this);

    /// <summary>Sets what happens when the flags and check points on a cell are captured.</summary>
    internal static void bind(Battle battle, int x, int y, GAICommandFlagJump jump)
    {
        // Only objects that exist now are reached, so the flag or check point has to be created
        // before this command runs. Several on the same cell share the one jump object.
        foreach (Flag flag in battle.Flags)
        {
            if (flag.X == x && flag.Y == y)
            {
                flag.Jump = jump;
            }
        }

        foreach (CheckPoint point in battle.CheckPoints)
        {
            if (point.X == x && point.Y == y)
            {
                point.Jump = jump;
            }
        }
    }
}
