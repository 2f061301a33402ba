/*
 * Runs its children through runWhile with FAILURE, from an index that doOpen sets to 0.
 */
namespace com.stonecrow.vyr.entities.bt.composite;

public partial class Selector : Composite
{
    public override int EntityType => 1503;

    public int RunningIdx { get; set; }

    public override void doOpen(BlackBoard board) => RunningIdx = 0;

    public override int doTick(BlackBoard board)
    {
        // A property can't be passed by ref, so a local carries the index.
        int pos = RunningIdx;
        int result = runWhile(board, NodeRunningStatus.FAILURE, ref pos);
        RunningIdx = pos;
        return result;
    }
}
