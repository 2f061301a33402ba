namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionReq : UWAction
{
    public override int EntityType => 105;

    public int Param { get; set; }
}
