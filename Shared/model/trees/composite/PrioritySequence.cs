namespace com.stonecrow.vyr.entities.bt.composite;

public partial class PrioritySequence : Composite
{
    public override int EntityType => 1502;
}
