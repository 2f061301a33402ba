namespace com.stonecrow.vyr.entities.bt.action;

public partial class SubTree : ActionNode
{
    public override int EntityType => 1543;

    public int SubTreeIdx { get; set; }

    private BehaviorTree subTree;

    public override void doInitSharedVariables(BehaviorTree tree) => subTree = tree.SubTrees[SubTreeIdx];

    public override int doTick(BlackBoard board) => subTree.Root.execute(board);
}
