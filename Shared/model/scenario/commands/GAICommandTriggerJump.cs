/*
 * Branches the script on the value of a battle trigger. execute reads the trigger at IdTrigger and
 * passes its value with Values to GAIAct.enterByValue. A missing trigger array or an index outside
 * it is logged, and no jump is made.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTriggerJump : GAICommand
{
    public override int EntityType => 1173;

    public int IdTrigger { get; set; }
    public Coordinate[] Values { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandTriggerJump copy = (GAICommandTriggerJump)base.cloneMe();
        // Values is an array and so a reference, which is why it gets a step of its own after the
        // base clone.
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
        int[] triggers = battle.Triggers;
        if (triggers == null)
        {
            battle.Logger.error("Triggers are not initialized. BattleId=" + battle.Id);
        }
        else if (IdTrigger < 0 || IdTrigger >= triggers.Length)
        {
            // Valid ids run from 0 to one below the length: with 4 triggers, 3 is accepted and 4
            // ends up here.
            battle.Logger.error($"idTrigger out of bounds: {IdTrigger} for bounds (0, {triggers.Length}). BattleId={battle.Id}");
        }
        else
        {
            GAIAct.enterByValue(battle, Values, triggers[IdTrigger]);
        }
    }
}
