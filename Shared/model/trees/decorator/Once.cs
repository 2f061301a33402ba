namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Once : Decorator
{
    public override int EntityType => 1513;

    public bool Executed { get; set; }
}
