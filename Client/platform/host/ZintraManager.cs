namespace com.stonecrow.vyr.platform;

/// <summary>The one way to the system under the game. It starts by itself when it is first used.</summary>
public static class ZintraManager
{
    public const string packgaeTypeTxt = "packagetype.txt";

    private const int AllPermissions = 0xFFFFFF;

    private static IZintra? _sdk;

    public static IZintra Sdk
    {
        get
        {
            Init();
            return _sdk!;
        }
        set => _sdk = value;
    }

    public static bool IsInit { get; private set; }

    public static string packageTypePath { get => field ?? Folders.Content; set; }

    /// <summary>The last sign-in that the platform has reported, until the player signs out.</summary>
    public static LoginRet? LoginRet { get; internal set; }

    public static void Init()
    {
        if (IsInit)
            return;
        SCDebug.Debug("ZintraManager Init");
        IsInit = true;
        (_sdk ??= new ZintraDesktop()).Init();
        PlatformServices.Accounts.LoginEvent += TARNELCallback;
        PlatformServices.Accounts.Init(AllPermissions);
    }

    public static void doLogin(List<object> args) => Sdk.doLogin(args);

    public static void doPay(List<object> args) => Sdk.doPay(args);

    public static void doSubscribe(List<object> args) => Sdk.doSubscribe(args);

    public static void doBuyGoods(List<object> args) => Sdk.doBuyGoods(args);

    public static void TrackOnLogin(List<object> args) => Sdk.TrackOnLogin(args);

    public static void TrackonLogout(List<object> args) => Sdk.TrackonLogout(args);

    public static void TrackRoundFlow(List<object> args) => Sdk.TrackRoundFlow(args);

    public static void TrackMoneyFlow(List<object> args) => Sdk.TrackMoneyFlow(args);

    public static void TrackItemFlow(List<object> args) => Sdk.TrackItemFlow(args);

    public static void TrackItemMoneyFlow(List<object> args) => Sdk.TrackItemMoneyFlow(args);

    public static void TrackPlayerExpFlow(List<object> args) => Sdk.TrackPlayerExpFlow(args);

    public static void TrackRoleFlow(List<object> args) => Sdk.TrackRoleFlow(args);

    public static void TrackCustomEventFlow(List<object> args) => Sdk.TrackCustomEventFlow(args);

    public static void TrackMutableFlowNew(string jsonStr) => Sdk.TrackMutableFlowNew(jsonStr);

    public static string GetPackageInfo(string name) => Sdk.GetPackageInfo(name);

    public static string GetPackageType() => Sdk.GetPackageType();

    public static string GetTrevikChannelID() => Sdk.GetTrevikChannelID();

    public static void ExitGame() => Sdk.ExitGame();

    public static void CopyTextToClipboard(string s) => Sdk.CopyTextToClipboard(s);

    public static string getDeviceID() => Sdk.getDeviceID();

    public static string GetAppVersion() => Sdk.GetAppVersion();

    public static bool IsEmberiOS130OrNewer() => Sdk.IsEmberiOS130OrNewer();

    public static void VantorLogRegister() => Sdk.VantorLogRegister();

    public static string GetMetaData(string key) => Sdk.GetMetaData(key);

    public static void CreateCalendarEvent(string moduleId, int id, string title, string description, long startTime, long endTime, int minutes) =>
        Sdk.CreateCalendarEvent(moduleId, id, title, description, startTime, endTime, minutes);

    /// <summary>Drops what is already due.</summary>
    public static void SendLocalNotice(DateTime time, string title, string content)
    {
        if (time > GameClock.UtcNow.LocalDateTime)
            Sdk.SendLocalNotice(time, title, content);
    }

    public static string GetTARNELChannelId() => PlatformServices.Accounts.ChannelId;

    /// <summary>The package was handed out by a channel with accounts of its own.</summary>
    public static bool IsExChannel() => GetTARNELChannelId() is { Length: > 0 } channel && ClientConfiguration.ChannelIds?.Contains(channel) == true;

    /// <summary>The channel decides on the frame rate.</summary>
    public static bool IsFpsChannel() => Sdk.GetSysPro("velk.fps.quality") != "";

    private static void TARNELCallback(LoginRet ret)
    {
        EngineLog.Write(LogKind.Info, "TarnelCallback" + ret);
        if (ret.user_id != "")
            LoginRet = ret;
    }
}
