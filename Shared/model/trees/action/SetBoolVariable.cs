using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class SetBoolVariable : ActionNode
{
    public override int EntityType => 1545;

    public SharedBool A { get; set; }
    public SharedBool B { get; set; }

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
