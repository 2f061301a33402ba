/*
 * Sets up the battle's single flag progress bar, replacing an earlier one, and announces it for
 * the first side of alliances 0 and 1, both of which must exist by then.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandProgressBarFlags : GAICommand
{
    public override int EntityType => 1161;

    public int Amount { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Amount > 0, "Invalid amount = ", Amount);
        return -1;
    }

    public override void execute(Battle battle)
    {
        battle.ProgressBarFlags = new ProgressBarFlags { Amount = Amount };
        battle.CommandAdd.addCommandProgressBarFlagsCreate(Amount, battle.Alliances[0].Sides[0], battle.Alliances[1].Sides[0]);
    }
}
