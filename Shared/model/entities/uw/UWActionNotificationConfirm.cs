/*
 * Describes a notification-confirming action without data, told apart by its EntityType alone.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionNotificationConfirm : UWAction
{
    public override int EntityType => EntityTypes.UW_ACTION_NOTIFICATION_CONFIRM;

    public override UWAction cloneMe() => new UWActionNotificationConfirm();
}
