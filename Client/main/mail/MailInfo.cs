namespace com.stonecrow.vyr.scenes.main;

/// <summary>Goods that come with a mail.</summary>
public sealed class Attachment
{
    public int goodsId, count, typeId;
}

/// <summary>A mail of either source. The members are named as the server writes them.</summary>
public sealed class MailInfo
{
    public const int Unclaimed = 1, Claimed = 2;

    public int id, status, startTime, endTime;

    /// <summary>What its goods are for; 0 when nobody says.</summary>
    public Reason reason;

    public string title = "", content = "";
    public bool readFlag;
    public List<Attachment> attachment = [];

    /// <summary>Whether the game wrote it to this player alone; the others are the operator's, for many.</summary>
    public bool isOstrel;

    /// <summary>Makes a mail of the operator an announcement.</summary>
    public string extra = "";

    public int mailType => isOstrel && reason == Reason.FriendGift ? 1 : 2;

    public bool HasOpenGifts => status != Claimed && attachment.Count > 0;

    /// <summary>It is read, and there is nothing left to claim. Announcements never are.</summary>
    public bool IsDone => GetReadFlag() && !HasOpenGifts && !IsNotice();

    public bool GetReadFlag() => readFlag || status == Claimed;

    public bool IsNotice() => !isOstrel && extra is not ("" or "null");

    /// <summary>How many days ago it was sent, by the player's calendar.</summary>
    public int GetDay() => MailAge.DaysSince(Utils.SCToLocalTime(DateTime.UnixEpoch.AddSeconds(startTime)));

    public string GetReason() => Enum.IsDefined(reason) ? FixedTexts.Get(reason.ToString()) : "";

    public string GetAttachmentIds() =>
        attachment.Count == 0 ? "" : $"{{{string.Join(',', attachment.Select(goods => $"\"{goods.goodsId}\":{goods.count}"))}}}";
}

/// <summary>How old mails and invitations are, in days as people count them.</summary>
public static class MailAge
{
    private const string TodayText = "今天", DaysAgoText = "{0}天前", EndsSoonText = "{0}天前（即将过期）";

    /// <summary>What is older is deleted.</summary>
    public const int Most = 30;

    private const int FirstWarning = 26;

    public static bool EndsSoon(int days) => days >= FirstWarning;

    public static int DaysSince(DateTime localTime) => (Utils.SCToLocalTime(Utils.ServerDateTimeNow).Date - localTime.Date).Days;

    public static string Describe(int days) => days switch
    {
        < 1 => FixedTexts.Get(TodayText),
        < FirstWarning => FixedTexts.Format(DaysAgoText, days),
        _ => FixedTexts.Format(EndsSoonText, days),
    };
}
