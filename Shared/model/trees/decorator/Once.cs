/*
 * Runs its child until it finishes one time, and from then on succeeds without it, even when the
 * child had failed.
 */
namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Once : Decorator
{
    public override int EntityType => 1513;

    public bool Executed { get; set; }

    public override int doTick(BlackBoard board)
    {
        if (Executed)
        {
            return NodeRunningStatus.SUCCESS;
        }

        int result = Child.execute(board);
        Executed = result != NodeRunningStatus.RUNNING;
        return result;
    }
}
