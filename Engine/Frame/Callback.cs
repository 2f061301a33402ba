namespace Engine;

/// <summary>Calls handlers of the game from within the engine: an exception is logged and ends that call only.</summary>
internal static class Callback
{
    public static void Run(Action? handler, EngineObject? context = null)
    {
        try
        {
            handler?.Invoke();
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, context);
        }
    }

    public static void Run<T>(Action<T>? handler, T value, EngineObject? context = null)
    {
        try
        {
            handler?.Invoke(value);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, context);
        }
    }

    public static void Run<T1, T2>(Action<T1, T2>? handler, T1 first, T2 second, EngineObject? context = null)
    {
        try
        {
            handler?.Invoke(first, second);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, context);
        }
    }
}
