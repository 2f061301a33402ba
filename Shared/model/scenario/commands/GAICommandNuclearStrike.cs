/*
 * Starts a nuclear launch by the command's side; the target is checked as given but passed on
 * multiplied by 100, so an X of 12 becomes 1200.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandNuclearStrike : GAICommand
{
    public override int EntityType => 1163;

    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.place(battle, X, Y);
        return -1;
    }

    public override void execute(Battle battle) =>
        SideAct.nuclearLaunchStart(battle, battle.Sides[SideId], X * 100, Y * 100);
}
