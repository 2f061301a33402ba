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

public static class FeedbackUtil
{
    public static bool IsRed => false;
}
