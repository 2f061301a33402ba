using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class Wait : ActionNode
{
    public override int EntityType => 1541;

    public int StartTick { get; set; }
    public SharedInt WaitTick { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        WaitTick = tree.getSharedVariable(WaitTick);
    }

    public override void doOpen(BlackBoard board) => StartTick = board.Battle.GlobalTick;

    public override int doTick(BlackBoard board) =>
        board.Battle.GlobalTick - StartTick < WaitTick.Value ? NodeRunningStatus.RUNNING : NodeRunningStatus.SUCCESS;
}
