namespace com.stonecrow.vyr.entities.bt.composite;

public partial class PrioritySequence : Composite
{
    public override int EntityType => 1502;

    public override int doTick(BlackBoard board)
    {
        int first = 0;
        return runWhile(board, NodeRunningStatus.SUCCESS, ref first);
    }
}
