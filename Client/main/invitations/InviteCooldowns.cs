/*
 * Remembers in memory when each profile's waiting time began and works out how much of it is left.
 * The three static classes each hold their own InviteCooldown, so a wait in one doesn't touch the
 * others: 60 seconds in the first two, 10 in the last. CreateInviteCd starts or restarts a wait,
 * and the other methods only read it.
 */
namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>When each player was last invited in vain, so that nobody is asked again at once.</summary>
public sealed class InviteCooldown(int seconds)
{
    private const int WaitingText = 1959;

    private readonly Dictionary<int, DateTime> m_times = [];

    public void Start(int profileId) => m_times[profileId] = Utils.ServerDateTimeNow;

    /// <summary>
    /// Without an entry this is DateTime.MaxValue, so check for it before doing arithmetic with the
    /// result.
    /// </summary>
    public DateTime StartOf(int profileId) => m_times.GetValueOrDefault(profileId, DateTime.MaxValue);

    /// <summary>-1 for somebody who was never invited; 0 or less once it is over.</summary>
    public int SecondsLeft(int profileId) =>
        m_times.TryGetValue(profileId, out var start) ? (int)Math.Floor(seconds - (Utils.ServerDateTimeNow - start).TotalSeconds) : -1;

    /// <summary>The same for a time on the engine's clock.</summary>
    public int SecondsLeft(float start) => (int)Math.Floor(seconds - (Clock.Time - start));

    /// <summary>
    /// Seconds aren't carried into minutes: 7 gives "0:07", but 60 gives "0:60".
    /// </summary>
    public static string WaitText(int secondsLeft) => Texts.Format(WaitingText, $"0:{secondsLeft:D2}");
}

public static class GUICooperativeCdUtil
{
    public const int INVITE_PLAYER_CD = 60;

    private static readonly InviteCooldown cooldown = new(INVITE_PLAYER_CD);

    public static void CreateInviteCd(int profileId) => cooldown.Start(profileId);

    public static DateTime GetLastInviteTime(int profileId) => cooldown.StartOf(profileId);

    public static int GetLastInviteLeftCdTime(int profileId) => cooldown.SecondsLeft(profileId);

    /// <summary>
    /// The argument's type picks the overload: an int is taken as a profile id, a float as a start
    /// on the engine's clock. With a start 12.3 seconds ago, 60 - 12.3 = 47.7 is floored to 47.
    /// </summary>
    public static int GetLastInviteLeftCdTime(float lastInviteTime) => cooldown.SecondsLeft(lastInviteTime);
}

public static class GUIWorldWar2V2CdUtil
{
    public const int INVITE_PLAYER_CD = 60;

    private static readonly InviteCooldown cooldown = new(INVITE_PLAYER_CD);

    public static void CreateInviteCd(int profileId) => cooldown.Start(profileId);

    public static DateTime GetLastInviteTime(int profileId) => cooldown.StartOf(profileId);

    public static int GetLastInviteLeftCdTime(int profileId) => cooldown.SecondsLeft(profileId);

    public static int GetLastInviteLeftCdTime(float lastInviteTime) => cooldown.SecondsLeft(lastInviteTime);
}

public static class GUICustomInviteCdUtil
{
    public const int INVITE_PLAYER_CD = 10;

    private static readonly InviteCooldown cooldown = new(INVITE_PLAYER_CD);

    public static void CreateInviteCd(int profileId) => cooldown.Start(profileId);

    public static int GetLastInviteLeftCdTime(int profileId) => cooldown.SecondsLeft(profileId);
}
