namespace com.stonecrow.vyr.entities.bt.composite;

public partial class Parallel : Composite
{
    public override int EntityType => 1505;

    public override int doTick(BlackBoard board)
    {
        int result = NodeRunningStatus.FAILURE;
        foreach (BaseNode child in Children)
        {
            int status = child.execute(board);
            if (status == NodeRunningStatus.RUNNING || (status == NodeRunningStatus.SUCCESS && result == NodeRunningStatus.FAILURE))
            {
                result = status;
            }
        }

        return result;
    }
}
