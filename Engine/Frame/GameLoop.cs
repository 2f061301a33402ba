namespace Engine;

/// <summary>The running program.</summary>
public static class GameLoop
{
    public static bool IsMainThread => throw new NotImplementedException();
    public static bool IsPaused => throw new NotImplementedException();
    public static bool IsDevelopmentBuild => throw new NotImplementedException();
    public static int TargetFrameRate { get; set; } = 60;
    public static Action<bool>? Paused { get; set; }
    public static Action? Quitting { get; set; }

    /// <summary>May be called on any thread; the action runs at the start of the next frame.</summary>
    public static void Post(Action action) => throw new NotImplementedException();

    public static void Quit() => throw new NotImplementedException();
}
