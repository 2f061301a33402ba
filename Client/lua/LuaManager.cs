namespace com.stonecrow.vyr.lua;

/// <summary>Hosts the one Lua machine: starts the scripts, tells them of scenes, days and pauses, and ends them.</summary>
public sealed partial class LuaManager : SoloSingleton<LuaManager>
{
    public const string LuaAssetbundleAssetName = "lua";
    public const string LuaScriptsFolder = "LuaScriptOut";
    public const string CommonMainScriptName = "Common.Main";
    public const string GameMainScriptName = "GameMain";
    public const string HotfixMainScriptName = "Binding.HotfixMain";

    private static AssetBundle? luaBundle;

    private LuaEnv? luaEnv;
    private LuaUpdater? luaUpdater;
    private Dictionary<string, ScriptFunction> m_gameMain = [];
    private DateTime m_lastDayUpdate;
    private bool m_isRestartDue;

    /// <summary>The verified hot fix of this logon; the scripts run it at the end of their start.</summary>
    public string HotFixContent { get; set; } = "";

    public bool HasGameStart { get; private set; }

    public LuaEnv? GetLuaEnv() => luaEnv;

    public void SetBundle(AssetBundle? bundle) => luaBundle = bundle;

    public void InitLuaEnv()
    {
        SCDebug.Info(" LuaManager InitLuaEnv");
        HotFixContent = "";
        HasGameStart = false;
        luaEnv = new LuaEnv(CustomLoader);
    }

    public void OnInit()
    {
        SCDebug.Info(" LuaManager OnInit");
        if (luaEnv == null)
            return;
        LoadScript(CommonMainScriptName);
        luaUpdater = EmberUtils.GetComponentOnce<LuaUpdater>(SceneObject, GetterComponentOption.Required).Component;
        luaUpdater!.OnInit(luaEnv);
    }

    /// <summary>Runs at every logon. The functions of <c>GameMain</c> count as they stand afterwards, so a hot fix can replace them.</summary>
    public void StartGame()
    {
        if (luaEnv == null)
            return;
        LoadScript(GameMainScriptName);
        SafeDoString("GameMain.Start()");
        HasGameStart = true;
        m_gameMain = luaEnv.GetTable(GameMainScriptName)?.GetFunctions() ?? [];
    }

    /// <summary>Lets the scripts forget the player; they stay loaded.</summary>
    public void Clear()
    {
        HotFixContent = "";
        if (HasGameStart)
            SafeDoString("GameMain.Clear()");
    }

    public void LoadScript(string name) => SafeDoString($"require('{name}')");

    public void ReloadScript(string name)
    {
        SafeDoString($"package.loaded['{name}'] = nil");
        LoadScript(name);
    }

    /// <summary>An error is logged, and the caller goes on.</summary>
    public void SafeDoString(string text)
    {
        try
        {
            luaEnv?.DoString(text, "chunk");
        }
        catch (LuaScriptException error)
        {
            SCDebug.Error(error.Message, "A script failed");
        }
    }

    public void StartHotfix(bool restart = false)
    {
        if (restart)
            StopHotfix();
        ReloadScript(HotfixMainScriptName);
        SafeDoString("HotfixMain.Start()");
    }

    public void StopHotfix() => SafeDoString("HotfixMain.Stop()");

    /// <summary>A new machine, in the next frame: the script that asks for it still runs on the old one.</summary>
    public void Restart() => m_isRestartDue = true;

    public void SceneExit(int level) => Call("OnLevelWasExit", level);

    public void SceneLoad(int level)
    {
        if (HasGameStart && level == (int)VyrScene.Main)
            HeadProxy.SetDefaultIcon();
        Call("OnLevelWasLoaded", level);
    }

    public void OnSessionRestored() => LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_SESSION_RESTORED);

    public void OnApplicationPause(bool pauseStatus) => LuaEventMgr.Instance.CallFunc(LuaEventDefine.APPLICATION_PAUSE, pauseStatus);

    /// <summary>The result of a function without arguments; the type's default when the scripts have none of that name.</summary>
    public T? CommonCallLua<T>(string funcName, string clName) => luaEnv?.GetFunction(clName + "." + funcName) is { } function ? function.Call<T>() : default;

    public override void Dispose()
    {
        if (luaUpdater != null)
            luaUpdater.OnDispose();
        m_gameMain = [];
        LuaEventMgr.Instance.RemoveAllListeners();
        luaEnv?.Dispose();
        luaEnv = null;
    }

    protected override void Init()
    {
        SCDebug.Info(" LuaManager Init");
        base.Init();
        InitLuaEnv();
    }

    protected override void OnUpdate()
    {
        if (m_isRestartDue)
            RestartNow();
        RaiseDayEvents();
    }

    protected override void OnAppPaused(bool paused) => OnApplicationPause(paused);

    protected override void OnAppQuit()
    {
        if (HasGameStart)
            SafeDoString("GameMain.OnApplicationQuit()");
        LuaEventMgr.Instance.RemoveAllListeners();
    }

    private static (string, string)? CustomLoader(string moduleName) => ScriptFiles.Load(moduleName, luaBundle);

    private void RestartNow()
    {
        m_isRestartDue = false;
        if (luaEnv?.GetTable("HotfixMain") != null)
            StopHotfix();
        Dispose();
        InitLuaEnv();
        OnInit();
    }

    /// <summary>The game's day changes at five in the morning, the calendar's at midnight.</summary>
    private void RaiseDayEvents()
    {
        var now = Utils.SCToLocalTime(Utils.ServerDateTimeNow);
        if (now is not { Hour: Utils.DAY_UPDATE_HOUR or Utils.DAY_UPDATE_HOUR_ZERO, Minute: Utils.DAY_UPDATE_MINUTE, Second: Utils.DAY_UPDATE_SECOND })
            return;
        var change = now.Date.AddHours(now.Hour);
        if (change == m_lastDayUpdate)
            return;
        m_lastDayUpdate = change;
        EngineLog.Write(LogKind.Info, "dayUpdateRecode : " + now.Hour);
        var isMidnight = now.Hour == Utils.DAY_UPDATE_HOUR_ZERO;
        LuaEventMgr.Instance.CallFunc(isMidnight ? LuaEventDefine.ON_DAY_UPDATE_ZERO : LuaEventDefine.ON_DAY_UPDATE, now.Day);
        EventManager.Dispath(isMidnight ? EventID.OnDayUpdateZero : EventID.OnDayUpdate, null);
    }

    private void Call(string name, params object?[] arguments) => m_gameMain.GetValueOrDefault(name)?.Call(arguments);

    private T? Ask<T>(string name, params object?[] arguments) => m_gameMain.TryGetValue(name, out var function) ? function.Call<T>(arguments) : default;
}

/// <summary>Calls the scripts' global <c>Update</c>, <c>LateUpdate</c> and <c>FixedUpdate</c>, where they have them.</summary>
public sealed class LuaUpdater : SceneComponent
{
    private ScriptFunction? luaUpdate, luaLateUpdate, luaFixedUpdate;

    public void OnInit(LuaEnv env) =>
        (luaUpdate, luaLateUpdate, luaFixedUpdate) = (env.GetFunction("Update"), env.GetFunction("LateUpdate"), env.GetFunction("FixedUpdate"));

    public void OnDispose() => luaUpdate = luaLateUpdate = luaFixedUpdate = null;

    protected override void OnUpdate() => luaUpdate?.Call(Clock.Delta, Clock.RealDelta);

    protected override void OnLateUpdate() => luaLateUpdate?.Call();

    protected override void OnFixedUpdate() => luaFixedUpdate?.Call(Clock.FixedStep);
}
