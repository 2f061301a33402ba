namespace com.stonecrow.vyr.entities.uw;

public partial class UWELabelScrollable : UWELabel
{
    public override int EntityType => 98;
}
