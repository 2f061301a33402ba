namespace com.stonecrow.vyr.entities.bt.composite;

public partial class Selector : Composite
{
    public override int EntityType => 1503;

    public int RunningIdx { get; set; }
}
