using System.Collections.Concurrent;

namespace Engine;

/// <summary>The running program.</summary>
public static class GameLoop
{
    static readonly ConcurrentQueue<Action> posted = new();

    public static bool IsMainThread => Environment.CurrentManagedThreadId == MainThread;

    /// <summary>While the window is minimised.</summary>
    public static bool IsPaused { get; private set; }

    /// <summary>While the player types into this window and no other.</summary>
    public static bool IsFocused => EngineHost.Current.Platform.IsFocused;
    public static bool IsDevelopmentBuild =>
#if DEBUG
        true;
#else
        false;
#endif
    public static int TargetFrameRate { get; set; } = 60;
    public static Action<bool>? Paused { get; set; }
    public static Action? Quitting { get; set; }

    /// <summary>Counts the hosts of this process, so that what is static can tell a new beginning.</summary>
    public static int Run { get; private set; }

    internal static bool IsQuitting { get; private set; }
    static int MainThread { get; set; }

    /// <summary>May be called on any thread; the action runs at the start of the next frame.</summary>
    public static void Post(Action action) => posted.Enqueue(action);

    /// <summary>Ends the program after this frame.</summary>
    public static void Quit() => IsQuitting = true;

    internal static void Reset()
    {
        MainThread = Environment.CurrentManagedThreadId;
        Run++;
        IsPaused = IsQuitting = false;
        TargetFrameRate = 60;
        Paused = null;
        Quitting = null;
        posted.Clear();
    }

    internal static void RunPosted()
    {
        for (int count = posted.Count; count > 0 && posted.TryDequeue(out Action? action); count--)
            Callback.Run(action);
    }

    internal static void SetPaused(bool paused)
    {
        if (paused == IsPaused)
            return;
        IsPaused = paused;
        Callback.Run(Paused, paused);
        EngineHost.Current.ObjectSystem.RunEverywhere(Hooks.AppPaused);
    }
}
