/*
 * Collects invitations that weren't accepted in one static list, in memory, for the message
 * centre. AddMailNotices makes room, appends and then raises MAILREDUPDATE, so listeners find the
 * new entry already there.
 */
namespace com.stonecrow.vyr.scenes.main;

public enum InviteFightType { CustomBot, CustomPvP, World2V2, Cooper, RANKMatch }

public enum IgnoreType { Refuse, Ignore }

/// <summary>An invitation that the player hasn't accepted.</summary>
public sealed record MailNotice(
    PublicProfile? profile, int profileid, InviteFightType type, IgnoreType iType, DateTime startTime, string name, int head, string headName)
{
    /// <summary>
    /// Counts in the record's equality and hash code, so setting it changes both.
    /// </summary>
    public bool isRead { get; set; }
}

// Kept for the message centre, from which the player may invite back.
public static partial class NoticeUtils
{
    private const int MaxMailNotice = 100;

    /// <summary>Oldest first.</summary>
    public static List<MailNotice> MailNotices { get; } = [];

    public static void AddMailNotices(PublicProfile? profile, int profileId, InviteFightType t, IgnoreType it, string nameST, int headST, string headNameST)
    {
        // At 100 entries the oldest goes first, so adding here doesn't take the list past 100.
        if (MailNotices.Count >= MaxMailNotice)
            MailNotices.RemoveAt(0);
        MailNotices.Add(new(profile, profileId, t, it, Utils.SCToLocalTime(Utils.ServerDateTimeNow), nameST, headST, headNameST));
        EventManager.Dispath(EventID.MAILREDUPDATE);
    }

    /// <summary>
    /// Raises no event, unlike adding.
    /// </summary>
    public static void ClearMailNotices() => MailNotices.Clear();
}
