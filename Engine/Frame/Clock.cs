namespace Engine;

/// <summary>Times in seconds. <see cref="Time"/> and <see cref="Delta"/> follow <see cref="Scale"/>, the real ones don't.</summary>
public static class Clock
{
    static readonly long start = System.Diagnostics.Stopwatch.GetTimestamp();

    public static float Time { get; internal set; }
    public static float Delta { get; internal set; }
    public static float Scale { get; set; } = 1;
    public static float FixedStep => 0.02f;
    public static float RealTime { get; internal set; }
    public static float RealDelta { get; internal set; }

    /// <summary>Drawn frames.</summary>
    public static int Frame { get; internal set; }

    /// <summary>Steady, and readable on any thread.</summary>
    public static long Milliseconds => (long)System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
}
