/*
 * Adds a tutorial finish condition for sending an AI command of the given Type, which
 * verifyVariables compares with the range in MessageTypes.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionSendAIComm : GAICommand
{
    public override int EntityType => 1351;

    public int Type { get; set; }

    /// <summary>A type that no order has is only reported.</summary>
    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // Both limits belong to the valid range. Outside it, the method logs and still returns -1
        // as usual.
        if (Type is < MessageTypes.BATTLE_AI_COMMAND_TYPE_MIN or > MessageTypes.BATTLE_AI_COMMAND_TYPE_MAX)
        {
            battle.Logger.error("Invalid type = " + Type);
        }

        return -1;
    }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionSendAIComm(Type);
}
