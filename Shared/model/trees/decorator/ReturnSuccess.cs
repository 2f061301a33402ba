/*
 * Reports SUCCESS once its child has finished, whatever the result, and RUNNING until then.
 */
namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class ReturnSuccess : Decorator
{
    public override int EntityType => 1515;

    public override int doTick(BlackBoard board) =>
        Child.execute(board) == NodeRunningStatus.RUNNING ? NodeRunningStatus.RUNNING : NodeRunningStatus.SUCCESS;
}
