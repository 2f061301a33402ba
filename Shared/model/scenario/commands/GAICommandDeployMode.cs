/*
 * Puts a side into deploy mode up to a computed tick. The tick is stored for whichever side is
 * named, but the view is told only about the own side.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDeployMode : GAICommand
{
    public override int EntityType => 1118;

    public short Time { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Time >= 0, "Invalid (too few) time = ", Time);
        return -1;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        // At global tick 1000 a Time of 200 gives 1201; with Time 0 the side's DeployActiveTime
        // takes the place of the 200.
        side.DeployUntilTick = (Time > 0 ? Time : side.DeployActiveTime) + battle.GlobalTick + 1;
        if (side != battle.OwnSide)
        {
            return;
        }

        battle.CommandAdd.addCommandSideDeployModeChanged(side, true, side.DeployUntilTick);
        if (battle.Blink != null)
        {
            side.BlinkBoostTick = side.DeployUntilTick + battle.Blink.AfterDeployDelay;
        }
    }
}
