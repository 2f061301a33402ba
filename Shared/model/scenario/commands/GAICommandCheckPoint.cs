/*
 * Places a check point on the map when the script reaches the command. The values are tested
 * through GAICheck first; execute then searches for a place around X and Y, creates the check
 * point there and hands the place to passPlace. Checking and creating both read the jumps through
 * collectJumps, which keys them by side number from 1 to 6.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCheckPoint : GAICommand
{
    public override int EntityType => 1168;

    public sbyte Base { get; set; }
    public int JumpSide1 { get; set; }
    public int JumpSide2 { get; set; }
    public int JumpSide3 { get; set; }
    public int JumpSide4 { get; set; }
    public int JumpSide5 { get; set; }
    public int JumpSide6 { get; set; }
    public sbyte Model { get; set; }
    public sbyte Occupation { get; set; }
    public sbyte Radius { get; set; }
    public int Time { get; set; }
    public sbyte Type { get; set; }
    public sbyte UnState { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y);
        GAICheck.that(Time >= 0, "Invalid time = ", Time);
        GAICheck.that(Radius >= 0, "Invalid radius = ", Radius);
        GAICheck.that(UnState is 0 or 1, "Invalid unState = ", UnState);
        foreach ((int side, int jump) in collectJumps())
        {
            GAICheck.that(jump >= 0, $"Invalid jumpSide{side} = ", jump);
        }

        return -1;
    }

    public override void execute(Battle battle)
    {
        // Types 1 to 15 give true here; 0, negative types and 16 upwards give false.
        bool occupies = Type is > 0 and < 16;
        // If no place is found, the command ends without a check point and without an error.
        // Otherwise the found place is used below, not the X and Y of the script.
        if (GAIAct.findPlace(battle, X, Y, Radius, Occupation, occupies) is { } place)
        {
            CheckPointAct.createCheckPoint(
                battle, place.X, place.Y, Type, Model, Occupation, Time, Base, UnState, collectJumps());
            GAIAct.passPlace(battle, place);
        }
    }

    /// <summary>By the side that takes the check point.</summary>
    private OrderedDictionary<int, int> collectJumps() => new()
    {
        [1] = JumpSide1,
        [2] = JumpSide2,
        [3] = JumpSide3,
        [4] = JumpSide4,
        [5] = JumpSide5,
        [6] = JumpSide6,
    };
}
