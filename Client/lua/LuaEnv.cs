using Lua;
using Lua.Runtime;
using Lua.Standard;
using CancellationTokenSource = System.Threading.CancellationTokenSource;
using Timeout = System.Threading.Timeout;

namespace com.stonecrow.vyr.lua;

/// <summary>An error in a script; its message names file and line.</summary>
public sealed class LuaScriptException(string message, Exception? cause) : Exception(message, cause);

/// <summary>
/// One Lua machine. Scripts see the classes of <see cref="LuaExports"/> and the modules of the loader: no files, no processes, no
/// other code. A call that doesn't end is stopped. Main thread only.
/// </summary>
public sealed class LuaEnv : IDisposable
{
    private const string Sandbox = "dofile, loadfile, load, collectgarbage, string.dump, package.searchpath = nil; package.searchers = {}";

    private readonly LuaState m_state = LuaState.Create();
    private CancellationTokenSource m_limit = CreateLimit();
    private int m_depth;

    /// <param name="loader">Gives the path and text of a module, or null.</param>
    public LuaEnv(Func<string, (string Path, string Text)?> loader)
    {
        Values = new LuaValues(this);
        m_state.OpenBasicLibrary();
        m_state.OpenStringLibrary();
        m_state.OpenTableLibrary();
        m_state.OpenMathLibrary();
        m_state.OpenModuleLibrary();
        m_state.ModuleLoader = new ModuleLoader(loader);
        DoString(Sandbox, "sandbox");
        m_state.LoadedModules["rapidjson"] = LuaJson.CreateModule();
        foreach (var type in LuaExports.Types)
            m_state.Environment[type.Name] = Values.Binder.CreateClass(type);
    }

    /// <summary>By the wall's clock: a loop that hangs lets no frame pass. A test's clock stands still meanwhile, so a busy machine stops nothing there.</summary>
    public TimeSpan TimeLimit { get; set; } = TimeSpan.FromSeconds(5);

    internal LuaValues Values { get; }

    public void DoString(string text, string chunkName) => Guard(() => m_state.Load(text, "=" + chunkName), []);

    /// <summary>The function at a dotted path from the globals, or null.</summary>
    public ScriptFunction? GetFunction(string path) => Values.FromLua<ScriptFunction>(Find(path));

    public ScriptTable? GetTable(string path) => Values.FromLua<ScriptTable>(Find(path));

    /// <summary>For functions that the client can't do without.</summary>
    public ScriptFunction Require(string path) => GetFunction(path) ?? throw new InvalidOperationException($"The scripts define no function {path}.");

    public void Dispose()
    {
        m_state.Dispose();
        m_limit.Dispose();
    }

    internal LuaValue[] Invoke(LuaValue function, LuaValue[] arguments) => Guard(() => function, arguments);

    private LuaValue Find(string path)
    {
        LuaValue value = m_state.Environment;
        foreach (var name in path.Split('.'))
            value = value.TryRead<LuaTable>(out var table) ? table[name] : LuaValue.Nil;
        return value;
    }

    private LuaValue[] Call(LuaValue function, LuaValue[] arguments)
    {
        var stack = m_state.Stack;
        var at = stack.Count;
        m_state.Push(function);
        m_state.Push(arguments);
        try
        {
            var count = m_state.CallAsync(at, at, m_limit.Token).GetAwaiter().GetResult();
            return stack.AsSpan().Slice(at, count).ToArray();
        }
        finally
        {
            stack.PopUntil(at);
        }
    }

    /// <summary>The limit counts from the outermost call.</summary>
    private LuaValue[] Guard(Func<LuaValue> load, LuaValue[] arguments)
    {
        var function = LuaValue.Nil;
        if (m_depth++ == 0)
            m_limit.CancelAfter(TimeLimit);
        try
        {
            function = load();
            return Call(function, arguments);
        }
        catch (OperationCanceledException stop)
        {
            // Printing the traceback of a stopped loop can throw, so neither it nor the exception that holds it goes on.
            throw new LuaScriptException($"A script ran too long and was stopped{PlaceOf(stop, function)}.", null);
        }
        catch (LuaRuntimeException error)
        {
            throw new LuaScriptException(error.Message + "\n" + error.LuaTraceback, error);
        }
        catch (LuaCompileException error)
        {
            throw new LuaScriptException(error.Message, error);
        }
        finally
        {
            if (--m_depth == 0 && !m_limit.TryReset())
                m_limit = CreateLimit();
        }
    }

    private static CancellationTokenSource CreateLimit() => new(Timeout.InfiniteTimeSpan, GameClock.Source);

    /// <summary>The file of the innermost function that was running, and the line where it begins. The time may be up before the first one runs.</summary>
    private static string PlaceOf(OperationCanceledException stop, LuaValue called)
    {
        var frames = (stop as LuaCanceledException)?.LuaTraceback?.StackFrames.ToArray() ?? [];
        var innermost = frames.Select(frame => frame.Function).OfType<LuaClosure>().LastOrDefault()
            ?? (called.TryRead<LuaClosure>(out var first) ? first : null);
        return innermost?.Proto is { } function
            ? $" in the function at {function.ChunkName.TrimStart('@', '=')}:{Math.Max(function.LineDefined, 1)}"
            : "";
    }

    private sealed class ModuleLoader(Func<string, (string Path, string Text)?> load) : ILuaModuleLoader
    {
        private (string Path, string Text)? m_found;

        public bool Exists(string moduleName) => (m_found = load(moduleName)) != null;

        public ValueTask<LuaModule> LoadAsync(string moduleName, System.Threading.CancellationToken cancellationToken = default) =>
            new(new LuaModule("@" + m_found!.Value.Path, m_found.Value.Text));
    }
}

/// <summary>A function of the scripts. Its errors reach the caller as <see cref="LuaScriptException"/>.</summary>
public sealed class ScriptFunction
{
    private readonly LuaEnv m_env;

    internal ScriptFunction(LuaEnv env, LuaValue function) => (m_env, Value) = (env, function);

    internal LuaValue Value { get; }

    public void Call(params object?[] arguments) => Run(arguments);

    /// <summary>The first result; the type's default for nil.</summary>
    public T? Call<T>(params object?[] arguments) => Run(arguments) is [var first, ..] ? m_env.Values.FromLua<T>(first) : default;

    /// <summary>All results.</summary>
    public object?[] Invoke(params object?[] arguments) => Array.ConvertAll(Run(arguments), m_env.Values.FromLua<object>);

    private LuaValue[] Run(object?[] arguments) => m_env.Invoke(Value, Array.ConvertAll(arguments, m_env.Values.ToLua));
}

/// <summary>An object of the scripts.</summary>
public sealed class ScriptTable
{
    private readonly LuaEnv m_env;

    internal ScriptTable(LuaEnv env, LuaTable table) => (m_env, Value) = (env, table);

    internal LuaTable Value { get; }

    /// <summary>Its own function of that name, or its class's; null without one.</summary>
    public ScriptFunction? GetFunction(string name)
    {
        var table = Value;
        while (table[name].Type == LuaValueType.Nil && table.Metatable != null
            && table.Metatable["__index"].TryRead<LuaTable>(out var parent) && parent != table)
            table = parent;
        return table[name].Type == LuaValueType.Function ? new ScriptFunction(m_env, table[name]) : null;
    }

    /// <summary>Its own functions as they are now.</summary>
    public Dictionary<string, ScriptFunction> GetFunctions() =>
        Value.Where(entry => entry.Value.Type == LuaValueType.Function)
            .ToDictionary(entry => entry.Key.ToString(), entry => new ScriptFunction(m_env, entry.Value));
}
