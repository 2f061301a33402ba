using System.Text.Json.Nodes;

// What the server says about features that aren't open. Some of it is kept, none of it is shown.
namespace com.stonecrow.vyr.scenes.main;

public sealed record BattlePassInfo(int week);

public static class BattlePassUtil
{
    /// <summary>Null while no pass runs.</summary>
    public static BattlePassInfo? BattlePassInfos { get; private set; }

    public static void BuildInfo(string json) => BattlePassInfos = json == "" ? null : new(GUIMainFightSkillPanel.GetValueByKey(JsonNode.Parse(json), "week"));
}

public sealed class NewMailManager
{
    public string MailUrl { get; set; } = "";
    public string GameID { get; set; } = "";
    public string Key { get; set; } = "";
    public string Secret { get; set; } = "";

    public void ReceiveOstrelMails(JsonArray mails) { }
    public void OnRemoveOneMialOstrel(string result) { }
    public void OnMailFetchComplete(int mailId, bool isOstrel) { }
    public void OneFetchFinish() { }
    public void ClearFastFish() { }
}

public static class MailProxy
{
    public static void SendGetMails() => Module.GETMAILLIST();
}

public static partial class NoticeUtils
{
    public static List<JsonNode> SysNotices { get; } = [];
    public static void AddNewNotice(JsonNode notice) { }
    public static void ClearAllNotice() { }
}

public static class FeedbackUtil
{
    public static bool IsRed => false;
}
