namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class ReturnFailure : Decorator
{
    public override int EntityType => 1516;
}
