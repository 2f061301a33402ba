/*
 * Supplies waits for routines, either in game time or on a millisecond clock. Game-time waits are
 * cached by duration through ForSeconds, which also fills the ready-made fields. The clock waits
 * fix their end when they are constructed and are polled until then, so each object serves one
 * wait and can't be shared like the cached ones.
 */
namespace com.stonecrow.ember.utils;

/// <summary>Waits in game time that all routines share, so that none allocates one.</summary>
public static class Yielders
{
    /// <summary>
    /// Must stay above the fields below: static initializers run in textual order, and those
    /// calling ForSeconds would otherwise meet a null dictionary.
    /// </summary>
    private static readonly Dictionary<float, RoutineWait> m_timeIntervals = [];

    public static readonly RoutineWait EndOfFrame = RoutineWait.EndOfFrame;
    public static readonly RoutineWait FixedUpdate = RoutineWait.FixedStep;
    public static readonly RoutineWait ForMilliseconds10 = ForSeconds(0.01f);
    public static readonly RoutineWait ForMilliseconds50 = ForSeconds(0.05f);
    public static readonly RoutineWait ForMilliseconds100 = ForSeconds(0.1f);
    public static readonly RoutineWait ForMilliseconds200 = ForSeconds(0.2f);
    public static readonly RoutineWait ForMilliseconds500 = ForSeconds(0.5f);
    public static readonly RoutineWait ForMilliseconds1500 = ForSeconds(1.5f);
    public static readonly RoutineWait ForSeconds1 = ForSeconds(1);
    public static readonly RoutineWait ForSeconds2 = ForSeconds(2);
    public static readonly RoutineWait ForSeconds3 = ForSeconds(3);
    public static readonly RoutineWait ForSeconds4 = ForSeconds(4);
    public static readonly RoutineWait ForSeconds5 = ForSeconds(5);
    public static readonly RoutineWait ForSeconds10 = ForSeconds(10);
    public static readonly RoutineWait ForSeconds30 = ForSeconds(30);
    public static readonly RoutineWait ForSeconds45 = ForSeconds(45);
    public static readonly RoutineWait ForMinutes1 = ForSeconds(60);

    /// <summary>Kept for ever: for a handful of fixed durations only.</summary>
    public static RoutineWait ForSeconds(float seconds) =>
        m_timeIntervals.TryGetValue(seconds, out var wait) ? wait : m_timeIntervals[seconds] = RoutineWait.Seconds(seconds);

    /// <summary>Keeps something up to date: at once, and every second from then on.</summary>
    public static IEnumerator EverySecond(Action action)
    {
        // Has no end of its own: it runs until the routine is dropped or the action throws, which
        // ends the iterator.
        while (true)
        {
            action();
            yield return ForSeconds1;
        }
    }
}

/// <summary>Waits on the steady clock, whatever the time scale.</summary>
public class WaitForAstronomicalRealtime(long endTime) : PolledWait
{
    /// <summary>
    /// The wait is over on the tick that equals endTime.
    /// </summary>
    public override bool KeepWaiting => Utils.GetMilliTicks() < endTime;
}

/// <summary>
/// Counts from construction, not from the first poll: made at tick 5000 with 200, it ends at 5200.
/// Zero or less is over at once.
/// </summary>
public sealed class WaitForAstronomicalMilliseconds(long milliseconds) : WaitForAstronomicalRealtime(Utils.GetMilliTicks() + milliseconds);

/// <summary>
/// The cast cuts the fraction off, so a duration below one millisecond does not wait at all.
/// </summary>
public sealed class WaitForAstronomicalSeconds(float seconds)
    : WaitForAstronomicalRealtime(Utils.GetMilliTicks() + (long)(seconds * Utils.MillisecondsPerSecond));
