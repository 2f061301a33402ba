/*
 * Opens a loop: stores the script position for GAICommandLoopEnd and sets the count of returns to
 * 0.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandLoopStart : GAICommand
{
    public override int EntityType => 1131;
    public override int LoopValue => 1;

    public override void execute(Battle battle)
    {
        battle.Info.LoopPos = battle.Info.Pos;
        battle.Info.LoopCount = 0;
    }
}
