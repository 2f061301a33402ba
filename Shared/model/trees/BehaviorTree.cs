using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt;

public partial class BehaviorTree : StoneCrowSynthetic, StoneCrowSerializable
{
    public int EntityType => 1500;

    public BlackBoard Board { get; set; }
    public BaseNode Root { get; set; }
    public bool SubTr { get; set; }
    public List<BehaviorTree> SubTrees { get; set; }
    public List<SharedVariable> Variables { get; set; }

    private readonly Dictionary<string, int> variableIndex = [];

    /// <summary>Starts a tree that came with the battle.</summary>
    public void init(BlackBoard board)
    {
        Board = board;
        bindVariables();
        foreach (BehaviorTree sub in SubTrees)
        {
            sub.init(board);
        }
    }

    /// <summary>Continues a tree that came with a saved battle.</summary>
    public void initSnapshot()
    {
        bindVariables();
        collectRunning(Root);
        foreach (BehaviorTree sub in SubTrees)
        {
            sub.initSnapshot();
        }
    }

    /// <summary>
    /// One pass. What was running before and isn't reached any more is closed, but goes on from where it stood when it is
    /// reached again.
    /// </summary>
    public void execute()
    {
        Board.CurrRunningNodes.Clear();
        Root.execute(Board);
        foreach (BaseNode node in Board.LastRunningNodes)
        {
            if (node.Status == NodeRunningStatus.RUNNING && node.ExecuteTick != Board.Battle.GlobalTick)
            {
                node.doClose(Board);
            }
        }

        (Board.LastRunningNodes, Board.CurrRunningNodes) = (Board.CurrRunningNodes, Board.LastRunningNodes);
    }

    /// <summary>
    /// The variable that a node's own one stands for: that of the side if it is dynamic, that of the tree if it is shared,
    /// else itself. The first who names a dynamic variable provides it.
    /// </summary>
    public T getSharedVariable<T>(T v) where T : SharedVariable
    {
        if (!v.Dynamic)
        {
            return v.Shared ? (T)Variables[variableIndex[v.Name]] : v;
        }

        Board.DynamicVariables.TryAdd(v.Name, v);
        return (T)Board.DynamicVariables[v.Name];
    }

    private void bindVariables()
    {
        variableIndex.Clear();
        for (int i = 0; i < Variables.Count; i++)
        {
            variableIndex[Variables[i].Name] = i;
        }

        bindVariables(Root);
    }

    private void bindVariables(BaseNode node)
    {
        node.doInitSharedVariables(this);
        foreach (BaseNode child in (node as ParentNode)?.Children ?? [])
        {
            bindVariables(child);
        }
    }

    private void collectRunning(BaseNode node)
    {
        if (node.Status == NodeRunningStatus.RUNNING)
        {
            Board.LastRunningNodes.Add(node);
        }

        foreach (BaseNode child in (node as ParentNode)?.Children ?? [])
        {
            collectRunning(child);
        }
    }
}
