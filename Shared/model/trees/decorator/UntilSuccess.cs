/*
 * Reports RUNNING until its child succeeds, so a child's FAILURE never reaches the parent.
 */
namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class UntilSuccess : Decorator
{
    public override int EntityType => 1514;

    public override int doTick(BlackBoard board) =>
        Child.execute(board) == NodeRunningStatus.SUCCESS ? NodeRunningStatus.SUCCESS : NodeRunningStatus.RUNNING;
}
