/*
 * Schedules and cancels reminders through PlatformServices.Notifications and reports a tap on one
 * to the server. LocalNotificationsHelper turns the enum value into the system's id and can wrap
 * the click data in JSON. NotificationCallbacks unwraps that JSON after a tap and sends a
 * PushLaunch event. The two managers cancel fixed groups of ids through the helper, while their
 * Send methods write a log line.
 */
using System.Text.Json.Nodes;
using static com.stonecrow.vyr.platform.LocalNotificationTypes;

namespace com.stonecrow.vyr.platform;

/// <summary>Reminders that the system shows.</summary>
public interface INotificationService
{
    /// <summary>Takes the place of an earlier one with the same id.</summary>
    void Schedule(LocalNotification notification);

    void Cancel(int id);

    void AddDailyNotice(DateTime time, string title, string content);

    void ClearDailyNotices();
}

/// <param name="Click">What <see cref="NotificationCallbacks.OnSelectMenu"/> gets after a tap.</param>
public sealed record LocalNotification(int Id, long DelayMs, string Title, string Message, Color32 Color, string? Click);

/// <summary>
/// The numbers are the ids under which the system keeps reminders, so a changed number puts those
/// already scheduled out of reach of a cancel. The names matter too: they travel in the click JSON,
/// and after a renaming OnSelectMenu no longer knows the old name.
/// </summary>
public enum LocalNotificationTypes
{
    None = -1,
    UpgradeInstant = 10,
    Upgrade6Hours = 11,
    Upgrade24Hours = 12,
    Lottery = 13,
    Sale = 14,
    Salary = 15,
    PackReward = 16,
    TestNotification = 18,
    TournamentNotification10 = 20,
    TournamentNotification5 = 21,
    TournamentNotification3 = 22,
    Ww2x2Notification10 = 23,
    Ww2x2Notification5 = 24,
    Ww2x2Notification3 = 25,
    Sign12 = 30,
    Sign18 = 31,
    Return24 = 100,
    Return48 = 101,
    Return72 = 102,
    Return120 = 103,
    Return168 = 104,
    Return360 = 105,
    Return4 = 106,
    Return8 = 107,
}

public static class LocalNotificationsHelper
{
    /// <summary>
    /// The delay goes on in milliseconds, so 90 seconds become 90000. As the type is the id, a
    /// second reminder of one type replaces the first.
    /// </summary>
    public static void SendNotification(LocalNotificationTypes id, long delaySeconds, string title, string message, Color32 bgColor, string? click = null) =>
        PlatformServices.Notifications.Schedule(new((int)id, delaySeconds * Utils.MillisecondsPerSecond, title, message, bgColor, click));

    /// <summary>
    /// For Sign12 and the json {"string_id":5,"locale":"en"} the click text is
    /// {"identifier":"Sign12","data":{"string_id":5,"locale":"en"}}. The json has to be valid,
    /// since JsonNode.Parse throws otherwise, and needs both of these fields for OnSelectMenu to
    /// report the tap.
    /// </summary>
    public static void SendNotificationWithJsonClick(
        LocalNotificationTypes id, long delaySeconds, string title, string message, Color32 bgColor, string json) =>
        SendNotification(id, delaySeconds, title, message, bgColor, new JsonObject
        {
            [NotificationCallbacks.Identifier] = id.ToString(), [NotificationCallbacks.Data] = JsonNode.Parse(json),
        }.ToJsonString());

    public static void CancelNotification(LocalNotificationTypes id) => PlatformServices.Notifications.Cancel((int)id);
}

/// <summary>Tells the server which reminder has brought the player back.</summary>
public class NotificationCallbacks : StagehandSingleton<NotificationCallbacks>
{
    /// <summary>
    /// Taken with nameof, so the text follows when the method is renamed.
    /// </summary>
    public const string OnSelectMenuMethod = nameof(OnSelectMenu);
    public const string Identifier = "identifier";
    public const string Data = "data";
    public const string StringId = "string_id";
    public const string Locale = "locale";

    public void OnSelectMenu(string jsonStr)
    {
        SCDebug.Debug("NotificationCallbacks::OnSelectMenu Invoked.");
        var click = JsonNode.Parse(jsonStr)!;
        var name = click[Identifier]?.ToString();
        // Comparing with the names first keeps Enum.Parse from throwing on an unknown one. It also
        // refuses a number such as "30", which Enum.Parse would accept, and a missing identifier.
        // The test reminder is recognised but not reported.
        if (!Enum.GetNames<LocalNotificationTypes>().Contains(name))
            SCDebug.WarningFmt("NotificationCallbacks::Can't parse LocalNotificationTypes. Json: '{0}'.", jsonStr);
        else if (name != nameof(TestNotification))
            SendEvent(Enum.Parse<LocalNotificationTypes>(name!), (int)click[Data]![StringId]!, click[Data]![Locale]!.ToString());
    }

    /// <summary>
    /// Without a connector the event is still handed on, with null for the network.
    /// </summary>
    private static void SendEvent(LocalNotificationTypes type, int stringId, string locale) => SendEventHelper.SendEvent(
        ClientContext.ActiveNetworkConnector == null ? null : ClientContext.ActiveNetworkConnector.Network,
        ClientEventName.PushLaunch,
        new ClientEventPairList { { CEParamNameS.NotificationType, type }, { CEParamNameS.Locale, locale }, { CEParamNameI.StringId, stringId } });
}

/// <summary>Reminders of upgrades and sales. This edition schedules none, but clears away what an older one has left.</summary>
public static class BasicNotificationsManager
{
    public static void SendBasicNotifications() => EngineLog.Write(LogKind.Info, "SendBasicNotifications");

    public static void CancelBasicNotifications()
    {
        EngineLog.Write(LogKind.Info, "CancelBasicNotifications");
        // Only the ids listed here are cancelled; the reminders for tournaments, for Ww2x2 and for
        // tests stay as they are.
        Array.ForEach(
            [UpgradeInstant, Upgrade6Hours, Upgrade24Hours, Lottery, LocalNotificationTypes.Sale, Salary, PackReward, Sign12, Sign18],
            LocalNotificationsHelper.CancelNotification);
    }
}

/// <summary>Reminders for players who stay away. This edition schedules none, but clears away what an older one has left.</summary>
public static class ReturnPlayerNotificationsManager
{
    public static void SendReturnPlayerBasicNotifications() => SCDebug.Debug("SendReturnPlayerBasicNotifications");

    public static void SendReturnPlayerExtendedNotifications() => SCDebug.Debug("SendReturnPlayerExtendedNotifications");

    /// <summary>
    /// These are all the Return values of the enum. A new one has to be added here, or its reminder
    /// outlives the cancel.
    /// </summary>
    public static void CancelReturnPlayerNotifications() =>
        Array.ForEach([Return4, Return8, Return24, Return48, Return72, Return120, Return168, Return360], LocalNotificationsHelper.CancelNotification);
}
