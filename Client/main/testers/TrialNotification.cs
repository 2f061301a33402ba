/*
 * Schedules a test notification ten seconds ahead and first cancels the waiting one of the same
 * type, so repeated clicks leave only the latest.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

internal static class TrialNotification
{
    private const int DelaySeconds = 10;

    /// <summary>Replaces the one that is still waiting.</summary>
    public static void Schedule(int titleText, int messageText)
    {
        LocalNotificationsHelper.CancelNotification(LocalNotificationTypes.TestNotification);
        LocalNotificationsHelper.SendNotification(LocalNotificationTypes.TestNotification, DelaySeconds,
            Texts.Get(titleText), Texts.Get(messageText), new Color32(255, 68, 68, 255));
    }
}
