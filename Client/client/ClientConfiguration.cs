using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.config;

/// <summary>
/// The client's settings: limits, addresses and a few choices. Every static property may be changed by
/// the settings file, see <see cref="ReadSettings"/>.
/// </summary>
public partial class ClientConfiguration
{
    public const string GameServersFilePath = "/";
    public const string GSSerListFilename = "/serverlist.xml";
    public const string GSVersionFilename = "/gs.xml";
    public const string GSAuditFileName = "/audit.xml";
    public const string GSHotfixFilename = "/hotfix.lua";
    public const string GameServersFilenameLocal = "/gs.local.xml";
    public const string ConfigFilename = "config.xml";

    private const string ConfigurationFolder = "versionCfg";
    private const string AuditConfigurationFolder = "versionCfgAudit";

    private ClientConfiguration(string clientPrefix)
    {
        ClientPrefix = clientPrefix;
        PrefKeys = new ClientConfigurationPrefKeys(clientPrefix);
    }

    /// <summary>Where all files of the configuration lie, with a slash at the end.</summary>
    public static string CDNUrl { get; set; } = "http://127.0.0.1:18080/";

    /// <summary>The game brings a server for this machine along, unless one is running or the files lie on another machine.</summary>
    public static bool StartsServer { get; set; } = true;

    /// <summary>Answers with status 204 and nothing else while the internet can be reached.</summary>
    public static string ConnectivityCheckUrl
    {
        get => field ?? CDNUrl + "generate_204";
        set;
    }

    // A desktop has no use for these two.
    public static string PingHost { get; set; } = "127.0.0.1";
    public static string[] CheckInternetUrls { get; set; } = ["https://example.com/", "https://example.org/"];

    /// <summary>The game server that the headless bots visit.</summary>
    public static string BotServerIp { get; set; } = "127.0.0.1";

    public static int BotServerPort { get; set; } = 10096;

    /// <summary>Key and first block of the bundles' cipher, 16 ASCII characters each. Without a key bundles are plain.</summary>
    public static string BundleKey { get; set; } = "";

    public static string BundleIv { get; set; } = "";

    /// <summary>Shared with the service that runs questionnaires; it signs their links.</summary>
    public static string QuestionnaireKey { get; set; } = "";

    /// <summary>On a game server whose address contains one of these, the game shows its log in a console.</summary>
    public static string[] ConsoleServers { get; set; } = [];

    /// <summary>Bundles that the servers list but the program lacks are downloaded before a battle.</summary>
    public static bool UsesExternalAssets { get; set; }

    /// <summary>The host of the operator's exchange events. Without it the settings have no button for them.</summary>
    public static string ExchangeUrl { get; set; } = "";

    public static string MakerSiteUrl { get; set; } = "https://example.com";

    /// <summary>Where players can say what they think. Without it the home page has no button for that.</summary>
    public static string FeedbackUrl { get; set; } = "";

    /// <summary>The game's own page. Without it the settings have no button for that.</summary>
    public static string PublicWebUrl { get; set; } = "";

    /// <summary>Where the legal pages lie.</summary>
    public static string PublisherUrl
    {
        get => field ?? CDNUrl;
        set;
    }

    /// <summary>The program is being reviewed by a store; true until the logon knows better.</summary>
    public static bool IsAudit { get; set; } = true;

    public static string getsServerListUrl { get; set; } = "";

    public static string checkNameUrl { get; set; } = "";

    /// <summary>Where the server address file is looked for. The same places tell whether the internet can be reached.</summary>
    public static string[] GameServerRemoteUrls { get; set; } = [GSVersionFileRemoteUrls];

    public static string[]? ChannelIds { get; set; }

    public static ClientConfiguration Instance { get; } = Load();

    public static string m_GameServersUrlRemotePath => CDNUrl + ConfigurationFolder + "/And";

    public static string GameServersUrlRemotePath => IsAudit
        ? m_GameServersUrlRemotePath.Replace(ConfigurationFolder, AuditConfigurationFolder)
        : m_GameServersUrlRemotePath;

    public static string GSServerListFileRemoteUrl => FreshUrl(GSSerListFilename);

    public static string GSVersionFileRemoteUrls => FreshUrl(GSVersionFilename);

    public static string GSHotfixFileUrl => FreshUrl(GSHotfixFilename);

    public static string GSAuditFileUrls => FreshUrl(GSAuditFileName);

    public static string GSConfigJsonUrl => m_GameServersUrlRemotePath + "/bundle/configjson";

    public static string GSConfigJsonManifestUrl => m_GameServersUrlRemotePath + "/bundle/configjson.manifest";

    /// <summary>Names the folder of the client's files. The keys of the settings keep the prefix of the start.</summary>
    public string ClientPrefix { get; set; }

    public ClientConfigurationPrefKeys PrefKeys { get; }

    public string? SocialProfileTypeStr { get; set; }

    /// <summary>The identity to sign in with when no platform is asked.</summary>
    public string SocialProfileUUID { get; set; } = "";

    public string SocialProfileAvatarUrl { get; set; } = "";

    public string? Country { get; set; }

    public string? LanguageStr { get; set; }

    /// <summary>The language until the player or the server chooses another.</summary>
    public int Language { get; private set; } = (int)SystemLanguage.ChineseSimplified;

    public string? UserTemplateStr { get; set; }

    public int UserTemplate { get; private set; } = -1;

    public string? PumpQuestIdStr { get; set; }

    public int PumpQuestId { get; private set; } = -1;

    /// <summary>The addresses of the game server that was chosen.</summary>
    public List<NetworkAddress> Addresses { get; set; } = [];

    public string MapPath { get; set; } = "pvp_1_beta";

    public string GaiFile { get; set; } = "gai_pvp1";

    public string? MapRotationStr { get; set; }

    public int MapRotation { get; set; }

    public string? DifficultyStr { get; set; }

    public ClientBattleDifficulty Difficulty { get; private set; }

    public string MapPrefabsPath { get; set; } = "";

    public int LongTapDuration { get; set; } = 500;

    public int DoubleTapDuration { get; set; } = 200;

    /// <summary>The platform with which the player signs in; -1 while none is chosen.</summary>
    public int m_loginType { get; set; } = -1;

    public static ClientConfiguration Load() => LoadDefault();

    public static ClientConfiguration LoadDefault() => new("");

    public static string getAuditUrl() => GSAuditFileUrls;

    /// <summary>
    /// Takes the values of a JSON object whose members bear the names of the static properties. Without
    /// the file everything stays as it is.
    /// </summary>
    public static void ReadSettings(string filename)
    {
        if (!File.Exists(filename))
            return;
        try
        {
            var settings = JsonNode.Parse(File.ReadAllText(filename))!.AsObject();
            foreach (var (name, value) in settings)
                ReadSetting(name, value);
            if (!settings.ContainsKey(nameof(GameServerRemoteUrls)))
                GameServerRemoteUrls = [GSVersionFileRemoteUrls];
        }
        catch (Exception error)
        {
            SCDebug.Exception("Could not read the settings '" + filename + "'", error);
        }
    }

    private static void ReadSetting(string name, JsonNode? value)
    {
        var property = typeof(ClientConfiguration).GetProperty(name, BindingFlags.Public | BindingFlags.Static);
        if (property is not { CanWrite: true } || value == null)
        {
            SCDebug.Warning("Unknown setting '" + name + "'");
            return;
        }
        try
        {
            property.SetValue(null, value.Deserialize(property.PropertyType));
        }
        catch (JsonException error)
        {
            SCDebug.Warning("The setting '" + name + "' has an illegal value", error);
        }
    }

    private static string FreshUrl(string filename) =>
        GameServersUrlRemotePath + filename + "?v=" + (Random.Shared.NextSingle() * 100_000_000).ToString(CultureInfo.InvariantCulture);
}
