namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class ReturnSuccess : Decorator
{
    public override int EntityType => 1515;
}
