namespace com.stonecrow.vyr.entities.bt.action;

public partial class Runner : ActionNode
{
    public override int EntityType => 1553;

    public override int doTick(BlackBoard board) => NodeRunningStatus.RUNNING;
}
