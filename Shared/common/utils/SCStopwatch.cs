/*
 * Wraps a Stopwatch whose time adds up over all periods between Start and Stop. Start notes the
 * total so far, and Stop subtracts it to get the length of the period and update the maximum.
 */
using System.Diagnostics;

namespace com.stonecrow.common.utils;

/// <summary>A stopwatch that also counts its periods and keeps the longest one.</summary>
public class SCStopwatch
{
    private readonly Stopwatch m_stopwatch = new();
    private long m_startElapsedTicks;

    /// <summary>
    /// Stopwatch ticks depend on the timer's frequency and aren't the 100 ns ticks of TimeSpan.
    /// </summary>
    public static long TicksPerMillisec => Stopwatch.Frequency / 1000;

    public bool IsRunning => m_stopwatch.IsRunning;

    public long TotalElapsedTicks => m_stopwatch.ElapsedTicks;

    public long ElapsedMillisec => TotalElapsedTicks / TicksPerMillisec;

    public int StartCount { get; private set; }

    public long MaxPeriodTicks { get; private set; }

    public void Start()
    {
        // A second Start while running neither counts nor moves the beginning of the period.
        if (IsRunning)
            return;
        StartCount++;
        m_startElapsedTicks = TotalElapsedTicks;
        m_stopwatch.Start();
    }

    /// <summary>Returns the ticks of the period that it ends, 0 when there is none.</summary>
    public long Stop()
    {
        if (!IsRunning)
            return 0;
        m_stopwatch.Stop();
        // The total has stopped growing by now: a start at 300 and a total of 450 give 150. A
        // period still running isn't in the maximum yet.
        var period = TotalElapsedTicks - m_startElapsedTicks;
        MaxPeriodTicks = Math.Max(MaxPeriodTicks, period);
        return period;
    }

    public void Reset()
    {
        m_stopwatch.Reset();
        m_startElapsedTicks = 0;
        StartCount = 0;
        MaxPeriodTicks = 0;
    }

    public override string ToString() =>
        $"{{elapsedMilliseconds={m_stopwatch.ElapsedMilliseconds}, elapsedTicks={TotalElapsedTicks}, "
        + $"startCount={StartCount}, maxPeriodTicks={MaxPeriodTicks}}}";
}
