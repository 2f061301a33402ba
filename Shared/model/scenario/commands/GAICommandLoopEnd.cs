/*
 * Closes a loop by moving the script position back to the one GAICommandLoopStart stored.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandLoopEnd : GAICommand
{
    public override int EntityType => 1130;
    public override int LoopValue => -1;

    public int Count { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Count >= 0, "Invalid count = ", Count);
        return -1;
    }

    /// <summary>Goes back <see cref="Count"/> times, with 0 always.</summary>
    public override void execute(Battle battle)
    {
        GAIInfo info = battle.Info;
        // With Count 2 the script goes back at LoopCount 0 and 1, then passes on at 2, so the body
        // runs three times.
        if (Count == 0 || info.LoopCount < Count)
        {
            info.LoopCount++;
            info.Pos = info.LoopPos;
        }
    }
}
