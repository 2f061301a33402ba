namespace com.stonecrow.vyr.entities.bt.composite;

public partial class PrioritySelector : Composite
{
    public override int EntityType => 1501;
}
