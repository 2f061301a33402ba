/*
 * Offers static readers and one writer for JSON nodes under fixed names; the readers of numbers,
 * flags and texts pass straight on to extension methods.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.forFight;

// The names by which scripts know JsonMembers.
public partial class GUIMainFightSkillPanel : SceneComponent
{
    public static int GetValueByKey(JsonNode? obj, string key) => obj.Number(key);

    /// <summary>
    /// The number becomes a text key, 7 to "7", independent of the device's culture.
    /// </summary>
    public static int GetValueByIntKey(JsonNode? obj, int key) => obj.Number(key.ToString(CultureInfo.InvariantCulture));

    public static bool GetBooleanByKey(JsonNode? obj, string key) => obj.Flag(key);

    public static string GetStrByKey(JsonNode? obj, string key) => obj.Text(key);

    public static JsonNode? Getdata(JsonNode? obj, string key) => obj?[key];

    /// <summary>
    /// Does nothing when the node is null.
    /// </summary>
    public static void SetIntValueForData(JsonNode? obj, string key, int value) => obj?[key] = value;
}
