using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class VariableOperation : ActionNode
{
    public override int EntityType => 1547;

    public SharedInt A { get; set; }
    public SharedInt B { get; set; }
    public int Op { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        A = tree.getSharedVariable(A);
        B = tree.getSharedVariable(B);
    }

    public override int doTick(BlackBoard board)
    {
        A.Value = Op switch
        {
            OperationType.ADD => A.Value + B.Value,
            OperationType.SUB => A.Value - B.Value,
            OperationType.MUL => A.Value * B.Value,
            OperationType.DIV => IntMath.Div(A.Value, B.Value),
            _ => A.Value,
        };
        return NodeRunningStatus.SUCCESS;
    }
}
