using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main;

public enum InviteFightType { CustomBot, CustomPvP, World2V2, Cooper, RANKMatch }

public enum IgnoreType { Refuse, Ignore }

/// <summary>An invitation that the player hasn't accepted.</summary>
public sealed record MailNotice(
    PublicProfile? profile, int profileid, InviteFightType type, IgnoreType iType, DateTime startTime, string name, int head, string headName)
{
    public bool isRead { get; set; }

    public int GetDay() => MailAge.DaysSince(startTime);
}

/// <summary>Short news for the strip at the lower edge.</summary>
/// <param name="StaySeconds">How long it is shown each time.</param>
/// <param name="Count">How many times it is shown.</param>
public sealed record ScrollingNotice(string Content, int StaySeconds, int Count);

/// <summary>
/// What has happened lately: invitations, from which the player may invite back, the system's notices for the chat, and news for
/// the strip at the lower edge. Nothing of it is stored.
/// </summary>
public static class NoticeUtils
{
    private const int MaxMailNotice = 100, MaxSysNotice = 30, MaxNotice = 20;

    /// <summary>Oldest first.</summary>
    public static List<MailNotice> NoticeMails { get; } = [];

    /// <summary>As they came, with "time", "read" and "count" added; oldest first.</summary>
    public static List<JsonNode> SysNotices { get; } = [];

    /// <summary>Those that the strip hasn't shown yet.</summary>
    public static Queue<ScrollingNotice> Notices { get; } = new();

    public static bool HasNewMailNotice => NoticeMails.Exists(notice => !notice.isRead);

    private static DateTime Now => Utils.SCToLocalTime(Utils.ServerDateTimeNow);

    public static void AddNewNotice(JsonNode notice)
    {
        (notice["time"], notice["read"], notice["count"]) = ((long)(Utils.ServerDateTimeNow - DateTime.UnixEpoch).TotalSeconds, 0, 1);
        if (SysNotices.Count > MaxSysNotice)
            SysNotices.RemoveAt(0);
        SysNotices.Add(notice);
        EventManager.Dispath(EventID.NewSysNotice);
        EventManager.Dispath(EventID.UpdateChatRedPoint);
    }

    /// <summary>Scripts say by it what everybody should see at once.</summary>
    public static void AddNewNotice(string content, int time, int count)
    {
        if (count <= 0)
            return;
        if (Notices.Count > MaxNotice)
            Notices.Dequeue();
        Notices.Enqueue(new(content, time, count));
    }

    public static void ClearAllNotice()
    {
        SysNotices.Clear();
        Notices.Clear();
    }

    public static void AddMailNotices(PublicProfile? profile, int profileId, InviteFightType t, IgnoreType it, string nameST, int headST, string headNameST)
    {
        if (NoticeMails.Count >= MaxMailNotice)
            NoticeMails.RemoveAt(0);
        NoticeMails.Add(new(profile, profileId, t, it, Now, nameST, headST, headNameST));
        EventManager.Dispath(EventID.MAILREDUPDATE);
    }

    public static void ClearMailNotices() => NoticeMails.Clear();

    public static void SetNoticesRead()
    {
        NoticeMails.ForEach(notice => notice.isRead = true);
        EventManager.Dispath(EventID.MAILREDUPDATE);
    }
}
