namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Inverter : Decorator
{
    public override int EntityType => 1511;
}
