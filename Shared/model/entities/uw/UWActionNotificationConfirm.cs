namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionNotificationConfirm : UWAction
{
    public override int EntityType => 109;
}
