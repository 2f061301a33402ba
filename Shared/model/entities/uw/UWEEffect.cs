namespace com.stonecrow.vyr.entities.uw;

public partial class UWEEffect : UWElement
{
    public override int EntityType => 101;
}
