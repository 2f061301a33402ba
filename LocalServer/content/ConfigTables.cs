using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.content;

namespace LocalServer.Content;

/// <summary>The tables that clients have in their bundle, for what the server has to know of them.</summary>
internal static class ConfigTables
{
    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static Dictionary<int, T> Read<T>(string contentFolder, string name)
    {
        string file = name + ".json";
        try
        {
            return RecordFile.Parse(Path.Combine(contentFolder, "configjson", file), file).Deserialize<Dictionary<int, T>>(Options)!;
        }
        catch (JsonException fault)
        {
            throw new ContentException(file, fault.Path ?? "", fault.Message);
        }
    }
}
