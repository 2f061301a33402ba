namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class UntilSuccess : Decorator
{
    public override int EntityType => 1514;
}
