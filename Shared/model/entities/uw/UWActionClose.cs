namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionClose : UWAction
{
    public override int EntityType => 107;
}
