namespace com.stonecrow.vyr.entities.bt.action;

public partial class SubTree : ActionNode
{
    public override int EntityType => 1543;

    public int SubTreeIdx { get; set; }
}
