using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.forFight;

// Members of JSON objects. They are read through their text, so "12" counts as 12; one that is missing or null is no error.
public partial class GUIMainFightSkillPanel : SceneComponent
{
    /// <summary>-1 for a missing member, 0 for one that is no whole number.</summary>
    public static int GetValueByKey(JsonNode? obj, string key) =>
        Getdata(obj, key) is not { } member ? -1 : int.TryParse(TextOf(member), CultureInfo.InvariantCulture, out int value) ? value : 0;

    public static int GetValueByIntKey(JsonNode? obj, int key) => GetValueByKey(obj, key.ToString(CultureInfo.InvariantCulture));

    public static bool GetBooleanByKey(JsonNode? obj, string key) => bool.TryParse(GetStrByKey(obj, key), out bool value) && value;

    public static string GetStrByKey(JsonNode? obj, string key) => Getdata(obj, key) is { } member ? TextOf(member) : "";

    public static JsonNode? Getdata(JsonNode? obj, string key) => obj?[key];

    public static void SetIntValueForData(JsonNode? obj, string key, int value) => obj?[key] = value;

    private static string TextOf(JsonNode member) => member.GetValueKind() switch
    {
        JsonValueKind.String => member.ToString(),
        JsonValueKind.Number => NumberText(member.ToJsonString()),
        var kind => kind.ToString(),
    };

    private static string NumberText(string json) =>
        long.TryParse(json, CultureInfo.InvariantCulture, out _) ? json : double.Parse(json, CultureInfo.InvariantCulture).ToString(CultureInfo.InvariantCulture);
}
