using System.Threading;

namespace com.stonecrow.common.utils;

/// <summary>
/// The one source of time of client, logic thread and server. It is the wall's, unless a test has put one in its place
/// that it can advance.
/// </summary>
public static class GameClock
{
    private static long start = TimeProvider.System.GetTimestamp();

    public static TimeProvider Source
    {
        get;
        set => (field, start) = (value, value.GetTimestamp());
    } = TimeProvider.System;

    /// <summary>Steady, and readable on any thread.</summary>
    public static TimeSpan Elapsed => Source.GetElapsedTime(start);

    public static DateTimeOffset UtcNow => Source.GetUtcNow();

    /// <summary>Waits for the signal, at most so long by this clock (<see cref="Timeout.Infinite"/>: without end). False when the time ran out.</summary>
    public static bool Wait(WaitHandle signal, long milliseconds) => WaitAny([signal], milliseconds) != WaitHandle.WaitTimeout;

    /// <summary>The index of the signal that came, or <see cref="WaitHandle.WaitTimeout"/>.</summary>
    public static int WaitAny(WaitHandle[] signals, long milliseconds) =>
        Source is IWaitingClock clock ? clock.WaitAny(signals, milliseconds) : WaitHandle.WaitAny(signals, (int)Math.Min(milliseconds, int.MaxValue));
}

/// <summary>A clock that doesn't follow the wall has to end the waits of threads itself.</summary>
public interface IWaitingClock
{
    int WaitAny(WaitHandle[] signals, long milliseconds);
}
