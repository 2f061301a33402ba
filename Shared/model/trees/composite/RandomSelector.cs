/*
 * Runs child nodes in an order shuffled at each opening, and keeps the running index so that a
 * later tick starts from it.
 */
namespace com.stonecrow.vyr.entities.bt.composite;

public partial class RandomSelector : Composite
{
    public override int EntityType => 1506;

    public List<int> ChildIdxList { get; set; }
    public int RunningIdx { get; set; }

    public override void doOpen(BlackBoard board)
    {
        RunningIdx = 0;
        // The list is built once, so three children give 0, 1, 2; later openings only reshuffle
        // it.
        ChildIdxList ??= [.. Enumerable.Range(0, Children.Count)];
        shuffleChildren(ChildIdxList, board.Battle);
    }

    public override int doTick(BlackBoard board)
    {
        int pos = RunningIdx;
        int result = runWhile(board, NodeRunningStatus.FAILURE, ref pos, ChildIdxList);
        RunningIdx = pos;
        return result;
    }
}
