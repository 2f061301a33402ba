using System.Text.Json;
using com.stonecrow.common.logging;

namespace VYR_Assets.Scripts.Config;

/// <summary>The tables of the configuration as JSON texts by their names.</summary>
public static partial class ConfigManager
{
    public const string GlobalConfig = "global";
    public const string client_strnew = "client_strnew";
    public const string minimap_color = "minimap_color";

    private static readonly JsonSerializerOptions options = new() { NumberHandling = System.Text.Json.Serialization.JsonNumberHandling.AllowReadingFromString };

    public static Dictionary<string, string> ConfigDictionary { get; } = [];

    /// <summary>Calls back once the tables are there.</summary>
    public static void InitConfig(Action? callback) => callback?.Invoke();

    public static void AddConfig(string key, string json) => ConfigDictionary[key] = json;

    /// <summary>The rows of a table; null without the table.</summary>
    public static void GetConfig<T>(string key, out Dictionary<string, T>? rows)
    {
        rows = null;
        if (ConfigDictionary.TryGetValue(key, out var json) && json != "")
            rows = JsonSerializer.Deserialize<Dictionary<string, T>>(json, options);
        else
            SCDebug.Error("GetConfigError key = " + key);
    }

    public static GlobalCofigMeta? GetGlobalConfigByID(string id)
    {
        GetConfig<GlobalCofigMeta>(GlobalConfig, out var rows);
        return rows?.GetValueOrDefault(id);
    }
}

/// <summary>A setting of the table of general settings.</summary>
public class GlobalCofigMeta
{
    public string id { get; set; } = "";

    public string description { get; set; } = "";

    public string param { get; set; } = "";
}
