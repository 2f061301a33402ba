namespace com.stonecrow.vyr.entities.uw;

public partial class UWEButtonBuy : UWEButton
{
    public override int EntityType => 100;

    public bool ShowDiscount { get; set; }
    public bool ShowOldPrice { get; set; }
}
