namespace com.stonecrow.vyr.entities.bt.composite;

public partial class Parallel : Composite
{
    public override int EntityType => 1505;
}
