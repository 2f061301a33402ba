/*
 * Ties a scene object to an instance of a Lua class. The path comes from the template or from
 * SetLuaPath; Init turns it into a class name and has the script function GameMain.BindLuaClass
 * create the instance. From then on the component's own events call the Lua functions of fixed
 * names, and a function that the class lacks is skipped. Until an instance exists, hooks and calls
 * do nothing.
 */
namespace com.stonecrow.vyr.lua;

/// <summary>Gives its object a piece of interface written in Lua, and passes the hooks on to it. It binds once.</summary>
public sealed class BindLuaClass : SceneComponent, ILocalizable
{
    [FromTemplate(Optional = true)] private SceneObject? m_exportToLua;
    [FromTemplate] public string LuaPath = "";

    private ScriptTable? m_luaInstance;
    private ScriptFunction? updateFunc;
    private bool m_isInit;

    /// <summary>
    /// Without an object the script gets the component's own. Both fields must be set before Init,
    /// which reads them once.
    /// </summary>
    public void SetLuaPath(string path, SceneObject? obj = null)
    {
        m_exportToLua = obj;
        LuaPath = path;
        Init();
    }

    /// <summary>The function gets the Lua object and the list of the arguments.</summary>
    public void CallFunction(string funcName, params object?[] args) => m_luaInstance?.GetFunction(funcName)?.Call(m_luaInstance, args);

    /// <summary>The function gets the argument alone.</summary>
    public TResult? CallFunction<TArgument, TResult>(TArgument a, string funcName) =>
        m_luaInstance?.GetFunction(funcName) is { } function ? function.Call<TResult>([a]) : default;

    public void OnLocalizationChange() => CallHook(nameof(OnLocalizationChange));

    protected override void OnCreated() => Init();

    protected override void OnFirstUpdate() => CallHook("Start");

    protected override void OnEnabled() => CallHook("OnEnable");

    protected override void OnDisabled() => CallHook("OnDisable");

    /// <summary>
    /// The function is looked up once in Init, which spares a search in each frame; an Update that
    /// a script replaces later isn't noticed here.
    /// </summary>
    protected override void OnUpdate() => updateFunc?.Call(m_luaInstance);

    protected override void OnDestroyed()
    {
        CallHook("Dispose");
        m_luaInstance = null;
    }

    private void CallHook(string name) => m_luaInstance?.GetFunction(name)?.Call(m_luaInstance);

    private void Init()
    {
        // Without a path m_isInit stays false, so a component created empty can still be bound by
        // SetLuaPath.
        if (m_isInit || LuaPath == "")
            return;
        // Set before the checks below, so a binding that fails isn't tried again.
        m_isInit = true;
        if (!LuaPath.EndsWith(ScriptFiles.Suffix, StringComparison.Ordinal))
            throw new ArgumentException("LuaPath=" + LuaPath);
        if (LuaManager.Instance.GetLuaEnv()?.GetFunction("GameMain.BindLuaClass") is not { } bind)
        {
            SCDebug.Warning("bindLuaFunc is Null");
            return;
        }
        // Cuts off the suffix and turns slashes into dots: "ui/mail/Item" plus the suffix becomes
        // "ui.mail.Item".
        var className = LuaPath[..^ScriptFiles.Suffix.Length].Replace('/', '.');
        m_luaInstance = bind.Call<ScriptTable>(m_exportToLua == null ? SceneObject : m_exportToLua, className);
        SCDebug.AssertIsNotNull(m_luaInstance);
        updateFunc = m_luaInstance!.GetFunction("Update");
    }
}
