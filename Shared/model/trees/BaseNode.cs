namespace com.stonecrow.vyr.entities.bt;

public abstract partial class BaseNode : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }
    public abstract int NodeType { get; }

    public int ExecuteTick { get; set; }
    public int Id { get; set; }
    public int Status { get; set; }

    /// <summary>Replaces every variable of the node by the one of the tree or the battle that it names.</summary>
    public virtual void doInitSharedVariables(BehaviorTree tree)
    {
    }

    public virtual void doOpen(BlackBoard board)
    {
    }

    public virtual void doEnter(BlackBoard board)
    {
    }

    public virtual int doTick(BlackBoard board) => NodeRunningStatus.SUCCESS;

    public virtual void doExit(BlackBoard board)
    {
    }

    public virtual void doClose(BlackBoard board)
    {
    }

    /// <summary>Runs the node once and answers how it ended. Parents run their children only in this way.</summary>
    public int execute(BlackBoard board)
    {
        if (Status != NodeRunningStatus.RUNNING)
        {
            doOpen(board);
        }

        doEnter(board);
        int result = doTick(board);
        doExit(board);
        if (result == NodeRunningStatus.RUNNING)
        {
            board.CurrRunningNodes.Add(this);
        }
        else
        {
            doClose(board);
        }

        Status = result;
        ExecuteTick = board.Battle.GlobalTick;
        return result;
    }
}
