using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.config;

/// <summary>
/// What the whole client knows of the player, the session and the services that all scenes share. Main
/// thread only. <see cref="Clear"/> forgets the session and keeps the rest.
/// </summary>
public static partial class ClientContext
{
    private const int RecommendedRankIdMax = 4001;
    private const string ReconnectDebugConfigId = "90";

    private static VyrScene m_activeScene = VyrScene.None;
    private static int m_accountId;

    public static VyrScene ActiveScene
    {
        get => m_activeScene;
        set
        {
            if (value == VyrScene.None)
                throw new ArgumentException("scene=" + value);
            if (value != m_activeScene || PrevScene == VyrScene.None)
                PrevScene = m_activeScene;
            m_activeScene = value;
        }
    }

    public static VyrScene PrevScene { get; private set; } = VyrScene.None;

    /// <summary>The program runs headless bots.</summary>
    public static bool m_BotState { get; set; }

    public static int friendGift { get; set; }

    public static ClientDeviceQuality Quality
    {
        get => field ??= ClientDeviceQuality.Default();
        set;
    }

    /// <summary>What the server wants the client to be replaced by.</summary>
    public static UpdateClientInfo? UpdateClientInfo { get; set; }

    public static int RankId { get; set; }

    public static int Ticket { get; set; }

    public static int AccountId
    {
        get => m_accountId;
        set
        {
            if (value == m_accountId)
                return;
            m_accountId = value;
            LastAccountId = value;
            Preferences.SetInt(ClientConfiguration.Instance.PrefKeys.AccountId, value);
            Preferences.Save();
        }
    }

    /// <summary>The account of this run or, before the logon, of the last one.</summary>
    public static int LastAccountId { get; private set; }

    public static ClientAbTest1Group AbTest1 { get; private set; }

    /// <summary>The server marked the account as a tester's.</summary>
    public static bool IsTester { get; set; }

    /// <summary>Null until the server has sent the player's configuration.</summary>
    public static ClientProfile? ActiveProfile { get; set; }

    public static PublicProfile? SecondaryProfile { get; set; }

    public static ProfileChangeHeadMode ProfileChangeHeadMode { get; } = new();

    public static int DaysAfterRegistration { get; set; }

    public static int Gold { get; set; }

    public static int MinLogicVersion { get; set; }

    /// <summary>The secret by which the server knows the account. It lives in memory only.</summary>
    public static string ClientToken { get; set; } = "";

    public static string SessionId { get; set; } = "";

    public static string BattleSessionId { get; set; } = "";

    /// <summary>The friend whose battle is watched.</summary>
    public static int ReplayProfileId { get; set; }

    public static Dictionary<int, Person>? Persons { get; set; }

    public static Dictionary<int, ProfileLevel>? Levels { get; set; }

    public static Dictionary<int, BoostType>? Boosts { get; set; }

    public static NetworkMessageListener NetworkMessageListener { get; } = new();

    public static LocalizationContext Localization { get; } = new();

    public static ClientChatData? ChatData { get; private set; }

    public static NetworkAddress? SocialServerAddress { get; set; }

    /// <summary>The key pair of this run.</summary>
    public static RSANetworkCryptoProvider RSA { get; } = new();

    /// <summary>The message types that travel compressed, as the last login said. All connections of the player share it.</summary>
    public static ZippetMessageTypes ZippetMessageTypes { get; } = new();

    /// <summary>The connection of the scene; the scene's object may be destroyed before the next one comes.</summary>
    public static AbstractClientNetworkConnector? ActiveNetworkConnector { get; set; }

    public static AbstractClientNetworkConnector? ActiveLogicConnector { get; set; }

    public static ResourceManager? ResourceManager { get; set; }

    public static CommonAnswer? CommonAnserHandle { get; set; }

    public static NewMailManager NewMailManager { get; } = new();

    public static LoadingStateAnalyzer LoadingStatus { get; } = new();

    public static ResourceInfo? BattleBaseDictionaryInfo { get; set; }

    public static ResourceInfo? SharedBaseDictionaryInfo { get; set; }

    public static ResourceInfo? ConfederationBaseDictionaryInfo { get; set; }

    public static ResourceInfo? ResistanceBaseDictionaryInfo { get; set; }

    public static List<string>? AssetBundlesRepositories { get; set; }

    /// <summary>Null before the platform's sign-in.</summary>
    public static ISCSocialProfile? SocialProfile { get; set; }

    /// <summary>The number of the game server chosen at the logon.</summary>
    public static int ZoneID { get; set; }

    /// <summary>Whether the server knows the account: 1 or 0, -1 before it was asked.</summary>
    public static int AccountExist { get; set; } = -1;

    public static JsonNode? PlanData { get; set; }

    public static bool TeamBattleOpen { get; set; } = true;

    /// <summary>The player was beaten, and gets his result when his team has fought to the end.</summary>
    public static bool IsTeamFightingOn { get; set; }

    public static int PVP_COUNT { get; set; }

    public static int PV2_COUNT { get; set; }

    public static bool ShowRecommandNum => RankId <= RecommendedRankIdMax;

    /// <summary>Broken connections show what they do.</summary>
    public static bool ReconnectDebugOpen => int.Parse(ConfigManager.GetGlobalConfigByID(ReconnectDebugConfigId)!.param) != 0;

    public static string GetCountryFlag() => ActiveProfile == null ? "1" : GetCountryFlag(ActiveProfile.Fraction);

    public static string GetCountryFlag(Fraction fraction) => fraction.Id == Fraction.CONFEDERATION_ID ? "1" : "2";

    public static string GetCountryName() => ActiveProfile == null ? "" : ActiveProfile.Fraction.Name;

    /// <summary>Reads what earlier runs have left; once, before the logon.</summary>
    public static void ClassInitiate()
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        LastAccountId = Preferences.GetInt(keys.AccountId);
        AbTest1 = LoadAbTest1Group(keys);
    }

    public static ClientAbTest1Group LoadAbTest1Group(ClientConfigurationPrefKeys keys)
    {
        var stored = (ClientAbTest1Group)Preferences.GetInt(keys.ABTest1);
        if (stored != ClientAbTest1Group.Unknown && Enum.IsDefined(stored))
            return stored;
        var group = CalcAbTest1Group();
        Preferences.SetInt(keys.ABTest1, (int)group);
        Preferences.Save();
        return group;
    }

    public static ClientAbTest1Group CalcAbTest1Group() =>
        ClientConfiguration.Instance.Language is (int)SystemLanguage.English or (int)SystemLanguage.Russian
            ? ClientAbTest1Group.Group2
            : ClientAbTest1Group.Group1;

    public static void Initialize() => ChatData = new ClientChatData();

    /// <summary>Forgets the session of the player.</summary>
    public static void Clear()
    {
        UpdateClientInfo = null;
        m_accountId = 0;
        ActiveProfile = null;
        SecondaryProfile = null;
        IsTester = false;
        DaysAfterRegistration = 0;
        Gold = 0;
        ClientToken = "";
        SessionId = "";
        BattleSessionId = "";
        Persons = null;
        Levels = null;
        Boosts = null;
        ChatData?.Dispose();
        ChatData = null;
        BattleBaseDictionaryInfo = null;
        SharedBaseDictionaryInfo = null;
        ConfederationBaseDictionaryInfo = null;
        ResistanceBaseDictionaryInfo = null;
        AssetBundlesRepositories = null;
        AccountExist = -1;
    }
}
