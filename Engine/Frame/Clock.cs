namespace Engine;

/// <summary>Times in seconds. <see cref="Time"/> and <see cref="Delta"/> follow <see cref="Scale"/>, the real ones don't.</summary>
public static class Clock
{
    const float LongestDelta = 0.33f;

    static long start = TimeProvider.System.GetTimestamp();
    static double realTime;

    public static float Time => (float)ExactTime;

    /// <summary>Since the last frame; within a fixed step its length.</summary>
    public static float Delta { get; internal set; }
    public static float Scale { get; set; } = 1;
    public static float FixedStep => 0.02f;
    public static float RealTime => (float)realTime;
    public static float RealDelta { get; private set; }

    /// <summary>Drawn frames.</summary>
    public static int Frame { get; internal set; }

    /// <summary>Where <see cref="Milliseconds"/> come from; a test puts one here that it advances with the frames.</summary>
    public static TimeProvider Source
    {
        get;
        set => (field, start) = (value, value.GetTimestamp());
    } = TimeProvider.System;

    /// <summary>Steady, and readable on any thread.</summary>
    public static long Milliseconds => (long)Source.GetElapsedTime(start).TotalMilliseconds;

    internal static double ExactTime { get; private set; }

    internal static void Reset()
    {
        ExactTime = realTime = Delta = RealDelta = Frame = 0;
        Scale = 1;
    }

    internal static void Advance(float realSeconds)
    {
        RealDelta = realSeconds;
        realTime += realSeconds;
        Delta = MathF.Min(realSeconds, LongestDelta) * Scale;
        ExactTime += Delta;
    }
}
