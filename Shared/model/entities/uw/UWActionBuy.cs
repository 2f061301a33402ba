namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionBuy : UWAction
{
    public override int EntityType => 106;

    public Goods Goods { get; set; }
}
