/*
 * Lets the script branch on the amount of a counter: execute looks the counter up by id and passes
 * its amount with the Values table to enterByValue. An unknown counter means no jump.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCounterJump : GAICommand
{
    public override int EntityType => 1167;

    public int IdCounter { get; set; }
    public Coordinate[] Values { get; set; }

    public override GAICommand cloneMe()
    {
        // The cast relies on the base clone having this class as its runtime type.
        GAICommandCounterJump copy = (GAICommandCounterJump)base.cloneMe();
        copy.Values = GAICopy.of(Values);
        return copy;
    }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.present(Values, "Invalid values. They are null!");
        return -1;
    }

    public override void execute(Battle battle)
    {
        Counter counter = findCounter(battle, IdCounter);
        if (counter != null)
        {
            GAIAct.enterByValue(battle, Values, counter.getAmountVersionable(battle));
        }
    }
}
