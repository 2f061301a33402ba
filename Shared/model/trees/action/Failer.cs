namespace com.stonecrow.vyr.entities.bt.action;

public partial class Failer : ActionNode
{
    public override int EntityType => 1551;

    public override int doTick(BlackBoard board) => NodeRunningStatus.FAILURE;
}
