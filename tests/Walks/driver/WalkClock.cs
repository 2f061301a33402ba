/*
 * Supplies time that moves only through Advance, and makes itself the source of GameClock and
 * Clock on construction. Advance adds to the ticks, wakes threads that sleep in WaitAny, then runs
 * the callbacks of due alarms. The time of day is start plus ticks, so Set shifts it without
 * making anything due.
 */
using System.Threading;

namespace Walks;

/// <summary>The time of a walk's process. It stands still between the frames, so that a slow machine changes nothing.</summary>
internal sealed class WalkClock : TimeProvider, IWaitingClock
{
    private DateTimeOffset start;
    private readonly List<(long Due, AutoResetEvent Bell)> sleepers = [];
    private readonly ThreadLocal<AutoResetEvent> bell = new(() => new AutoResetEvent(false));
    private readonly List<Alarm> alarms = [];
    private long ticks;

    public WalkClock(DateTimeOffset start)
    {
        this.start = start;
        GameClock.Source = Clock.Source = this;
    }

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => Volatile.Read(ref ticks);

    public override DateTimeOffset GetUtcNow() => start.AddTicks(GetTimestamp());

    /// <summary>Somebody sets the machine's clock: the time of day leaps, but none passes.</summary>
    public void Set(TimeSpan ahead) => start += ahead;

    public void Advance(double seconds)
    {
        lock (sleepers)
        {
            // Rounded, as 0.033f is slightly less than 0.033 and would be cut to 32 ms instead of
            // 33.
            Volatile.Write(ref ticks, ticks + (long)Math.Round(seconds * 1000) * TimeSpan.TicksPerMillisecond);
            foreach (var sleeper in sleepers)
            {
                if (sleeper.Due <= ticks)
                    sleeper.Bell.Set();
            }
        }
        List<Alarm> due;
        lock (alarms)
            due = alarms.FindAll(alarm => alarm.Due <= ticks);
        // Rung outside the lock and from a separate list, as ringing takes the alarm off the
        // clock's own. The callbacks run on the advancing thread.
        due.ForEach(alarm => alarm.Ring());
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var alarm = new Alarm(this, () => callback(state));
        alarm.Change(dueTime, period);
        return alarm;
    }

    public int WaitAny(WaitHandle[] signals, long milliseconds)
    {
        // Zero only looks and -1 waits without limit, so neither needs this clock.
        if (milliseconds <= 0)
            return WaitHandle.WaitAny(signals, (int)milliseconds);
        (long, AutoResetEvent Bell) sleeper;
        // Deadline and entry are made under the lock that Advance takes, so no step slips in
        // between. With frames of 33 ms, a wait of 50 ms ends at the second.
        lock (sleepers)
            sleepers.Add(sleeper = (ticks + milliseconds * TimeSpan.TicksPerMillisecond, bell.Value!));
        // The bell stands last, so a real signal wins when both are set.
        int index = WaitHandle.WaitAny([.. signals, sleeper.Bell]);
        lock (sleepers)
        {
            sleepers.Remove(sleeper);
            // The bell may have rung although a signal won. Left set, it would end this thread's
            // next wait at once.
            sleeper.Bell.Reset();
        }
        return index < signals.Length ? index : WaitHandle.WaitTimeout;
    }

    /// <summary>Rings once.</summary>
    private sealed class Alarm(WalkClock clock, Action callback) : ITimer
    {
        public long Due { get; private set; }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (clock.alarms)
            {
                clock.alarms.Remove(this);
                Due = clock.GetTimestamp() + dueTime.Ticks;
                if (dueTime != Timeout.InfiniteTimeSpan)
                    clock.alarms.Add(this);
            }
            return true;
        }

        public void Ring()
        {
            // Taken off the list before the callback, which may then set the alarm anew.
            Dispose();
            callback();
        }

        public void Dispose() => Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
