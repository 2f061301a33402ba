namespace com.stonecrow.vyr.entities.bt.action;

public partial class Runner : ActionNode
{
    public override int EntityType => 1553;
}
