using System.Globalization;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.platform;

/// <summary>The servers that this client may choose from. Their records stay the JSON objects that were sent.</summary>
public static class ServerListHelper
{
    private const int EveryPlatform = 3;
    private const string UnknownServerName = "穿越密林";

    private static readonly Dictionary<int, JsonObject> m_zoneid_data = [];
    private static List<JsonObject> m_server_list_data = [];
    private static List<JsonObject> m_mylist = [];

    public enum ServerState
    {
        Smooth = 1,
        Full,
        Maintenance,
        Closed,
    }

    /// <summary>Whom a server is for. The numbers of single platforms are those of <see cref="SocialPlatformType"/>.</summary>
    private enum ServerType
    {
        Pellum = 1,
        Zemmo,
        GUEST,

        /// <summary>For everybody.</summary>
        PellumZemmo,
        InnerTest,
        Apple,
    }

    public static SocialPlatformType PlatformType => SCSocialProfileMorvent.ChosenPlatformType;

    /// <summary>Those that can be seen, by their ids.</summary>
    public static List<JsonObject> GetServerList() => m_server_list_data;

    /// <summary>Those of them on which the account has played, the latest first.</summary>
    public static List<JsonObject> GetMYLoginServerList() => m_mylist;

    /// <summary>The number by which the player knows a server: its place in the list.</summary>
    public static int GetSerIndexByData(JsonObject server) => Math.Max(m_server_list_data.IndexOf(server), 0) + 1;

    /// <summary>Also finds those that can't be seen.</summary>
    public static JsonObject? GetServerDataByZoneid(int zoneId) => m_zoneid_data.GetValueOrDefault(zoneId);

    public static string GetServerFullName(int zoneId) =>
        FixedTexts.Get(PlatformType == SocialPlatformType.Apple ? "Apple区 " : "Ios区 ")
        + (GetServerDataByZoneid(zoneId)?.Text("name") ?? FixedTexts.Get(UnknownServerName));

    /// <summary>A text that is no JSON leaves the list as it was, and raises an error.</summary>
    public static void initServerData(string serverListStr)
    {
        var servers = JsonNode.Parse(serverListStr) as JsonArray ?? [];
        m_zoneid_data.Clear();
        foreach (var server in servers.OfType<JsonObject>())
            if (!m_zoneid_data.TryAdd(server.Number("id"), server))
                SCDebug.Warning("The server list names a zone twice (id=" + server.Number("id") + ")");
        m_server_list_data = [.. m_zoneid_data.Values.Where(IsVisible).OrderBy(server => server.Number("id"))];
        m_mylist = [.. m_server_list_data.Where(server => GetLastLogin(server) != null).OrderByDescending(GetLastLogin)];
    }

    /// <summary>Null when the account has never been there, or the date can't be read.</summary>
    public static DateTime? GetLastLogin(JsonObject server)
    {
        var text = server.Text("lastLoginDate");
        if (DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date))
            return date;
        if (text != "")
            SCDebug.Warning("The server list holds a date that can't be read (lastLoginDate=" + text + ")");
        return null;
    }

    /// <summary>What the zones are called for the player's kind of sign-in; a format for the number.</summary>
    internal static string ZoneFormat(string suffix) => PlatformType switch
    {
        SocialPlatformType.GameCenter => FixedTexts.Get("Pellum{0}区" + suffix),
        SocialPlatformType.PlayGames => FixedTexts.Get("Zemmo{0}区" + suffix),
        SocialPlatformType.Guest or SocialPlatformType.Apple => FixedTexts.Get("游客{0}区" + suffix),
        _ => "",
    };

    private static bool IsVisible(JsonObject server) =>
        (server.State != ServerState.Closed || server.IsOpenToPlayer)
        && server.Number("platform") is -1 or 0 or EveryPlatform
        && (server.Text("channel") == "" || server.Text("channel").Split(',').Contains(ZintraManager.GetTARNELChannelId()))
        && server.Number("audit") == 1 == ClientConfiguration.IsAudit
        && Admits((ServerType)server.Number("type"), (ServerType)PlatformType);

    private static bool Admits(ServerType server, ServerType player) =>
        server == player || (server, player) is (ServerType.PellumZemmo, _) or (ServerType.GUEST, ServerType.Apple);
}

/// <summary>The members of a server's record.</summary>
internal static class ServerRecord
{
    extension(JsonObject server)
    {
        internal ServerListHelper.ServerState State => (ServerListHelper.ServerState)server.Number("state");

        /// <summary>This account may enter whatever the state.</summary>
        internal bool IsOpenToPlayer => server.Flag("login");

        internal bool IsRecommended => server.Number("recommend") == 1;

        internal string StateSprite => server.State switch
        {
            ServerListHelper.ServerState.Smooth => "colour_02",
            ServerListHelper.ServerState.Full => "colour_01",
            _ => "colour_03",
        };
    }
}
