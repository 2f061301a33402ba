namespace com.stonecrow.vyr.entities.bt.action;

public partial class Log : ActionNode
{
    public override int EntityType => 1542;

    public string Content { get; set; }

    public override int doTick(BlackBoard board)
    {
        board.Battle.Logger.error(Content);
        return NodeRunningStatus.SUCCESS;
    }
}
