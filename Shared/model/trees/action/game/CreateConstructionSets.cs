using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateConstructionSets : ActionNode
{
    public override int EntityType => 1563;

    public SharedInt ConfigId { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        ConfigId = tree.getSharedVariable(ConfigId);
    }

    public override int doTick(BlackBoard board)
    {
        Battle battle = board.Battle;
        List<GAICommand> commands = BlackBoard.getConfiguration(board.Constructions, ConfigId);
        if (commands == null)
        {
            battle.Logger.error(
                $"Constructions error! configId={ConfigId.Value}, sideId={board.Side.Id}, diff={battle.Difficulty}, "
                + $"frac={board.Side.Fract.Id}, commands={battle.Gai.Commands.Count}");
            return NodeRunningStatus.FAILURE;
        }

        foreach (GAICommand command in commands)
        {
            command.execute(battle);
        }

        return NodeRunningStatus.SUCCESS;
    }
}
