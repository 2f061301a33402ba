/*
 * Runs its children through runWhile with SUCCESS, from an index that doOpen sets to 0.
 */
namespace com.stonecrow.vyr.entities.bt.composite;

public partial class Sequence : Composite
{
    public override int EntityType => 1504;

    public int RunningIdx { get; set; }

    public override void doOpen(BlackBoard board) => RunningIdx = 0;

    public override int doTick(BlackBoard board)
    {
        int pos = RunningIdx;
        int result = runWhile(board, NodeRunningStatus.SUCCESS, ref pos);
        // Written back so that the next tick passes in the index reached here.
        RunningIdx = pos;
        return result;
    }
}
