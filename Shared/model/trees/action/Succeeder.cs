namespace com.stonecrow.vyr.entities.bt.action;

public partial class Succeeder : ActionNode
{
    public override int EntityType => 1552;

    public override int doTick(BlackBoard board) => NodeRunningStatus.SUCCESS;
}
