/*
 * Swaps the child's SUCCESS and FAILURE; whatever else the child returns is passed on as RUNNING.
 */
namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Inverter : Decorator
{
    public override int EntityType => 1511;

    public override int doTick(BlackBoard board) => Child.execute(board) switch
    {
        NodeRunningStatus.SUCCESS => NodeRunningStatus.FAILURE,
        NodeRunningStatus.FAILURE => NodeRunningStatus.SUCCESS,
        _ => NodeRunningStatus.RUNNING,
    };
}
