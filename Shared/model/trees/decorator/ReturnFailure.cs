/*
 * Reports FAILURE once its child has finished, whatever the result, and RUNNING until then.
 */
namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class ReturnFailure : Decorator
{
    public override int EntityType => 1516;

    public override int doTick(BlackBoard board) =>
        Child.execute(board) == NodeRunningStatus.RUNNING ? NodeRunningStatus.RUNNING : NodeRunningStatus.FAILURE;
}
