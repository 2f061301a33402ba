namespace com.stonecrow.vyr.entities.bt.action;

public partial class Succeeder : ActionNode
{
    public override int EntityType => 1552;
}
