using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class SetIntVariable : ActionNode
{
    public override int EntityType => 1544;

    public SharedInt A { get; set; }
    public SharedInt B { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        A = tree.getSharedVariable(A);
        B = tree.getSharedVariable(B);
    }

    public override int doTick(BlackBoard board)
    {
        A.Value = B.Value;
        return NodeRunningStatus.SUCCESS;
    }
}
