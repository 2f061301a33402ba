using System.Collections.Concurrent;
using System.Threading;
using System.Threading.Tasks;

namespace LocalServer.Transport;

/// <summary>
/// A thread that does what is posted to it, one thing after another, and what it has set itself for a later time.
/// What only this thread touches needs no lock. An exception is logged and the loop goes on.
/// </summary>
public sealed class WorkLoop : IDisposable
{
    private readonly ConcurrentQueue<Action> posted = [];
    private readonly PriorityQueue<Alarm, (long Due, long Number)> alarms = new();
    private readonly AutoResetEvent signal = new(false);
    private readonly Thread thread;
    private long alarmCount;
    private volatile bool isStopping;

    public WorkLoop(string name, int stackSize = 0)
    {
        thread = new Thread(Run, stackSize) { Name = name, IsBackground = true };
        thread.Start();
    }

    /// <summary>Steady milliseconds.</summary>
    public static long Now => Utils.GetMilliTicks();

    /// <summary>From any thread. After the loop's end nothing happens.</summary>
    public void Post(Action work)
    {
        posted.Enqueue(work);
        signal.Set();
    }

    /// <summary>From any other thread: ends when the work is done, with its result or its exception.</summary>
    public Task<T> Call<T>(Func<T> work)
    {
        var done = new TaskCompletionSource<T>(TaskCreationOptions.RunContinuationsAsynchronously);
        Post(() =>
        {
            try
            {
                done.SetResult(work());
            }
            catch (Exception e)
            {
                done.SetException(e);
            }
        });
        return done.Task;
    }

    /// <summary>Only from the loop itself.</summary>
    public Alarm After(TimeSpan delay, Action work)
    {
        var alarm = new Alarm(work);
        alarms.Enqueue(alarm, (Now + (long)Math.Ceiling(delay.TotalMilliseconds), alarmCount++));
        return alarm;
    }

    /// <summary>Ends the loop when all that was posted is done. Alarms are dropped.</summary>
    public void Stop()
    {
        isStopping = true;
        signal.Set();
    }

    public void Dispose()
    {
        Stop();
        thread.Join();
    }

    private void Run()
    {
        WaitHandle[] signals = [signal];
        while (true)
        {
            bool hasAlarm = alarms.TryPeek(out _, out var next);
            if (hasAlarm && next.Due <= Now && !isStopping)
                Do(alarms.Dequeue().Work);
            else if (posted.TryDequeue(out var work))
                Do(work);
            else if (isStopping)
                return;
            else if (!ComesAtOnce())
                GameClock.WaitAny(signals, hasAlarm ? Math.Max(next.Due - Now, 0) : Timeout.Infinite);
        }
    }

    /// <summary>Requests come in bursts, and waking a thread takes longer than answering one.</summary>
    private bool ComesAtOnce()
    {
        var spinner = new SpinWait();
        while (posted.IsEmpty && !spinner.NextSpinWillYield)
            spinner.SpinOnce();
        return !posted.IsEmpty;
    }

    private void Do(Action? work)
    {
        try
        {
            work?.Invoke();
        }
        catch (Exception e)
        {
            SCDebug.Exception("WorkLoop::Work caused an exception (loop=" + thread.Name + ")", e);
        }
    }
}

/// <summary>Work that waits for its time.</summary>
public sealed class Alarm(Action work)
{
    internal Action? Work { get; private set; } = work;

    public void Cancel() => Work = null;
}
