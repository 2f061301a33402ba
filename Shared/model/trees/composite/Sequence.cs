namespace com.stonecrow.vyr.entities.bt.composite;

public partial class Sequence : Composite
{
    public override int EntityType => 1504;

    public int RunningIdx { get; set; }
}
