/*
 * Downloads a list of feature switches and finds the entry that fits a key, version, channel and
 * zone. Init stores the game id that Url needs, so it comes before GetConfig. Download runs a
 * UWebRequest, whose body ParseJson turns into _CfgDict, and _IsInitSucc keeps whether that
 * worked. GetConfig searches the list and remembers what it finds in _Cache.
 */
using System.Text;
using System.Text.Json;

namespace com.stonecrow.vyr.platform;

/// <summary>The operator's switches for features, by version, channel and server.</summary>
public static class HarvaneAPI
{
    /// <summary>
    /// Keyed by the entry's id; when the list repeats an id, the later entry wins.
    /// </summary>
    private static readonly Dictionary<int, ConfigData> _CfgDict = [];
    /// <summary>
    /// Keyed by the event name alone and emptied with each newly parsed list. A search without
    /// result isn't stored, so the next call searches again.
    /// </summary>
    private static readonly Dictionary<string, ConfigData> _Cache = [];
    private static bool _IsInitSucc;
    private static string _GameId = "";

    private static string Url => ClientConfiguration.SwitchUrl + "?game_id=" + Uri.EscapeDataString(_GameId);

    public static void Init(string gameId, Action<bool>? callback)
    {
        _GameId = gameId;
        SCDebug.Info("HarvaneAPI init url:" + Url);
        Download(() =>
        {
            callback?.Invoke(_IsInitSucc);
            SCDebug.Info("HarvaneAPI init return:" + _IsInitSucc);
        });
    }

    public static void GetConfig(string key, Action<ConfigData?> callback) =>
        GetConfig(key, ZintraManager.GetAppVersion(), ZintraManager.GetTARNELChannelId(), ClientContext.ZoneID.ToString(), callback);

    /// <summary>Answers at once, with null when no entry applies. While there is no list it asks for one, and then answers again.</summary>
    public static void GetConfig(string key, string version, string channel, string zoneId, Action<ConfigData?> callback)
    {
        // Find runs afresh inside this callback, so it sees the list that has just arrived.
        if (!_IsInitSucc)
            Download(() => callback(_IsInitSucc ? Find() : null));
        callback(Find());

        ConfigData? Find()
        {
            if (!_Cache.ContainsKey(key) && _CfgDict.Values.FirstOrDefault(entry => entry.CheckFix(key, version, channel, zoneId)) is { } found)
                _Cache[key] = found;
            return _Cache.GetValueOrDefault(key);
        }
    }

    internal static bool ParseJson(byte[]? body)
    {
        try
        {
            // Parsing comes before the clearing: a body that raises JsonException leaves the
            // earlier entries in place.
            var entries = JsonMapper.ToObject<List<ConfigData>>(Encoding.UTF8.GetString(body ?? []));
            _CfgDict.Clear();
            _Cache.Clear();
            // OfType skips null elements, which have no id to be stored under.
            foreach (var entry in entries.OfType<ConfigData>())
                _CfgDict[entry.id] = entry;
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    private static void Download(Action onHandled) => new UWebRequest(Url, body =>
    {
        // The flag is set before onHandled because the callbacks of Init and GetConfig read it.
        _IsInitSucc = ParseJson(body);
        onHandled();
    }).Request();
}

/// <summary>One switch. Its lists are texts with commas.</summary>
public class ConfigData
{
    public const string Full = "99999";
    public const string ALL_SERVER = "0";

    public int id { get; set; }
    public int switch_type { get; set; }
    public string? area_server { get; set; }
    public string? channel { get; set; }
    public string? version_mix { get; set; }
    public string? sim_type { get; set; }
    public string? province { get; set; }
    public string? event_ext { get; set; }
    public string? event_name { get; set; }
    public string? status { get; set; }
    public long start_time { get; set; }
    public long end_time { get; set; }

    /// <summary>
    /// CheckFix looks at neither the status nor the times, so an entry from GetConfig may be closed
    /// and the caller has to ask here.
    /// </summary>
    public bool IsOpen() => status == "0";

    public bool CheckFix(string eventName, string versionName, string channelName, string zoneId) =>
        event_name == eventName && Lists(version_mix, versionName, Full) && Lists(channel, channelName, Full) && Lists(area_server, zoneId, ALL_SERVER);

    /// <summary>
    /// With the list "1.2,1.3" the value "1.3" passes and "1.4" fails, while a part "99999" lets
    /// every version pass. A value that is itself the wildcard passes even an empty list; any other
    /// value fails there. Parts aren't trimmed, so a space after a comma prevents a match.
    /// </summary>
    private static bool Lists(string? list, string value, string wildcard) =>
        value == wildcard || (!string.IsNullOrEmpty(list) && list.Split(',').Any(part => part == wildcard || part == value));
}
