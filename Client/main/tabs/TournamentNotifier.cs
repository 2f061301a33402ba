/*
 * Keeps, for each kind of matching, a queue of reminders to be shown in the game, and also hands
 * the earliest of them to the device as local notifications. A new matching time, or one that
 * ReadPrefs finds in the preferences, goes through Schedule, which clears the old reminders before
 * it queues new ones. A consumer looks at the head with HasNext or GetNext and takes it off with
 * RemoveNext. Nothing here removes a reminder just because its time has come.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

public enum NotificationType { Tournament, Ww2X2 }

/// <param name="Type">Its id among the device's notifications; <c>None</c> when it is shown only in the game.</param>
public sealed record TournamentNotification(DateTime Time, int Minutes, LocalNotificationTypes Type);

/// <summary>Reminders before a matching that the player has asked for. The matching's time is kept over runs.</summary>
public sealed class TournamentNotifier
{
    private const int TitleText = 200, TournamentText = 894, Ww2X2Text = 895;
    private const int DeviceReminders = 3;
    /// <summary>
    /// Keeps whole minutes only: a matching at 18:30:45 is read back as 18:30:00.
    /// </summary>
    private const string TimeFormat = "MM-dd-yyyy-HH-mm";

    /// <summary>
    /// Must descend: the queues then run from the earliest reminder to the last, and the first
    /// DeviceReminders entries are the ones that go to the device.
    /// </summary>
    private static readonly int[] minutesBefore = [10, 5, 3, 2, 1];
    private static readonly Color32 color = new(255, 68, 68, 255);

    /// <summary>
    /// Indexed by the value of NotificationType, so a new kind needs a queue of its own here.
    /// </summary>
    private readonly Queue<TournamentNotification>[] m_queues = [new(), new()];

    public static int TextOf(NotificationType type) => type == NotificationType.Tournament ? TournamentText : Ww2X2Text;

    public void ReadPrefs()
    {
        // The stored text has no zone and is read as UTC. Saving writes the digits unchanged, so a
        // time to be saved has to be in UTC already.
        const DateTimeStyles Utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        // A preference that is missing or can't be parsed is skipped. Nothing is saved again,
        // since the value has just come from there.
        foreach (var type in Enum.GetValues<NotificationType>())
            if (DateTime.TryParseExact(Preferences.GetString(KeyOf(type)), TimeFormat, CultureInfo.InvariantCulture, Utc, out var time))
                Schedule(type, time, false);
    }

    public void AddNextTournamentMatchingNotifications(DateTime nextMatchingTime, bool saveDate) =>
        Schedule(NotificationType.Tournament, nextMatchingTime, saveDate);

    public void AddNext2X2MatchingNotifications(DateTime nextMatchingTime, bool saveDate) => Schedule(NotificationType.Ww2X2, nextMatchingTime, saveDate);

    public bool HasNext(NotificationType type) => GetNext(type) != null;

    /// <summary>
    /// Only looks: the same reminder comes back until RemoveNext is called. Null means that the
    /// queue is empty.
    /// </summary>
    public TournamentNotification? GetNext(NotificationType type) => m_queues[(int)type].TryPeek(out var next) ? next : null;

    public void RemoveNext(NotificationType type) => m_queues[(int)type].TryDequeue(out _);

    /// <summary>The device's reminders of that kind are called off, too.</summary>
    public void ClearAll(NotificationType type)
    {
        // Must run before the queue is cleared, because the ids to cancel are known only from its
        // entries.
        foreach (var reminder in m_queues[(int)type])
            LocalNotificationsHelper.CancelNotification(reminder.Type);
        m_queues[(int)type].Clear();
    }

    private static string KeyOf(NotificationType type) =>
        type == NotificationType.Tournament ? ClientConfiguration.Instance.PrefKeys.NextTourMatching : ClientConfiguration.Instance.PrefKeys.Next2X2Matching;

    /// <summary>Takes the place of what was queued: every visit of the main scene reads the same time again.</summary>
    private void Schedule(NotificationType type, DateTime matching, bool saveDate)
    {
        if (saveDate)
        {
            Preferences.SetString(KeyOf(type), matching.ToString(TimeFormat, CultureInfo.InvariantCulture));
            Preferences.Save();
        }
        ClearAll(type);
        // The device ids of a kind must be consecutive and in the order of minutesBefore: index 1,
        // five minutes before, gets firstId + 1.
        var firstId = type == NotificationType.Tournament ? LocalNotificationTypes.TournamentNotification10 : LocalNotificationTypes.Ww2x2Notification10;
        foreach (var (index, minutes) in minutesBefore.Index())
            AddNotification(type, new(matching.AddMinutes(-minutes), minutes, index < DeviceReminders ? firstId + index : LocalNotificationTypes.None));
    }

    private void AddNotification(NotificationType type, TournamentNotification reminder)
    {
        var delay = reminder.Time - Utils.ServerDateTimeNow;
        // Reminders whose time has passed are dropped. With a matching four minutes away, those
        // for 10 and 5 fall out, 3, 2 and 1 are queued, and only 3 reaches the device.
        if (delay < TimeSpan.Zero)
            return;
        m_queues[(int)type].Enqueue(reminder);
        if (reminder.Type == LocalNotificationTypes.None)
            return;
        var texts = ClientContext.Localization;
        // Travels with the notification and comes back on a click: the text's id and the language
        // rather than the finished text.
        var click = new JsonObject { ["string_id"] = TextOf(type), ["locale"] = FixedTexts.Language };
        LocalNotificationsHelper.SendNotificationWithJsonClick(
            reminder.Type, (long)delay.TotalSeconds,
            texts.GetString(TitleText), texts.GetStringFormat(TextOf(type), reminder.Minutes), color, click.ToJsonString());
    }
}
