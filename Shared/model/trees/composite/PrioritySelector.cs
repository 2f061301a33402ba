namespace com.stonecrow.vyr.entities.bt.composite;

public partial class PrioritySelector : Composite
{
    public override int EntityType => 1501;

    public override int doTick(BlackBoard board)
    {
        int first = 0;
        return runWhile(board, NodeRunningStatus.FAILURE, ref first);
    }
}
