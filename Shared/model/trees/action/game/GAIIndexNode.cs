using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public abstract partial class GAIIndexNode : ActionNode
{
    public SharedInt ConfigId { get; set; }
    public SharedInt Idx { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        Idx = tree.getSharedVariable(Idx);
        ConfigId = tree.getSharedVariable(ConfigId);
    }

    /// <summary>The commands among which the node chooses.</summary>
    protected abstract OrderedDictionary<int, List<GAICommand>> getConfigs(BlackBoard board);

    /// <summary>Changes the command before it runs. It keeps the changes.</summary>
    protected virtual void prepare(GAICommand command)
    {
    }

    public override int doTick(BlackBoard board)
    {
        GAICommand command = tryGetCommand(getConfigs(board));
        if (command == null)
        {
            board.Battle.Logger.error(
                $"{GetType().Name} error! Index out of Range. configId={ConfigId.Value} idx={Idx.Value}");
            return NodeRunningStatus.FAILURE;
        }

        prepare(command);
        command.execute(board.Battle);
        return NodeRunningStatus.SUCCESS;
    }

    public virtual GAICommand tryGetCommand(OrderedDictionary<int, List<GAICommand>> configs)
    {
        List<GAICommand> commands = BlackBoard.getConfiguration(configs, ConfigId);
        return commands != null && Idx.Value >= 0 && Idx.Value < commands.Count ? commands[Idx.Value] : null;
    }
}
