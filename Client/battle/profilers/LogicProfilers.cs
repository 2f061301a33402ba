/*
 * Measures delays while a battle runs: late ticks, slow orders, and the lead and travel time of
 * the server's intervals. The first two keep running totals and maxima, and store the single cases
 * in a Freezes queue that becomes text for the telemetry. The interval profiler works in batches
 * instead: Add collects lags until TryGetAICommand hands them over as a command and starts anew.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>Notes the ticks that came late.</summary>
public sealed class LogicFreezeProfiler
{
    private const int Period = LogicThread.ProcessLogicTimeoutDefault, LongFreeze = 3000;

    private readonly Freezes m_freezes = new(LongFreeze);
    /// <summary>
    /// Until Start is called, the pause comes out hugely negative, so a first tick is never taken
    /// for a freeze.
    /// </summary>
    private long m_timePrevRun = long.MaxValue;

    public int FreezeTimeSum => m_freezes.Sum;
    public int FreezeTimeCount => m_freezes.Count;
    public int FreezeTimeMax { get; private set; }
    public int FreezeTimeMaxTick { get; private set; } = -1;

    public void Start(long startTime) => m_timePrevRun = startTime;

    public void NextTick(int tick, long nowTime)
    {
        var pause = nowTime - m_timePrevRun;
        m_timePrevRun = nowTime;
        // A tick counts as late only beyond one and a half periods, and only the time over one
        // period is noted. If Period were 100, a pause of 150 would pass and one of 151 would be
        // noted as 51.
        if (pause <= Period + Period / 2)
            return;
        var freeze = checked((int)(pause - Period));
        m_freezes.Add(tick, freeze);
        if (freeze > FreezeTimeMax)
            (FreezeTimeMax, FreezeTimeMaxTick) = (freeze, tick);
    }

    public string GetFreezeStatistics() => m_freezes.ToString();
}

/// <summary>Measures how many ticks the player's orders take from the screen to the model.</summary>
public sealed class AICommandExecutionProfiler
{
    private const int Noticeable = 26, LongFreeze = 50;

    private readonly Freezes m_freezes = new(LongFreeze);

    public int FreezeTicksSumFull { get; private set; }
    public int FreezeTicksCountFull { get; private set; }
    public int FreezeTicksSum => m_freezes.Sum;
    public int FreezeTicksCount => m_freezes.Count;
    public int FreezeTicksMax { get; private set; }
    public int FreezeTicksMaxTick { get; private set; } = -1;

    /// <summary>
    /// An order drawn at tick 100 and run at tick 130 has a delay of 30. The orders of other sides,
    /// and those with a GraphicsTick of -1, are not counted.
    /// </summary>
    public void NextCommand(int tick, AIComm order)
    {
        if (order.SideId != ClientBattleContext.OwnSide.Id || order.GraphicsTick == -1)
            return;
        var delay = tick - order.GraphicsTick;
        FreezeTicksSumFull += delay;
        FreezeTicksCountFull++;
        if (delay > FreezeTicksMax)
            (FreezeTicksMax, FreezeTicksMaxTick) = (delay, tick);
        // A delay of 25 enters only the full totals, one of 26 is also listed, and from 50 on the
        // list marks it with "!".
        if (delay >= Noticeable)
            m_freezes.Add(tick, delay);
    }

    public string GetFreezeStatistics() => m_freezes.ToString();
}

/// <summary>Collects how early the server's intervals arrive, and tells the server now and then.</summary>
internal sealed class LogicExecutionIntervalProfiler
{
    private const int LagsOfReport = 10;

    private readonly List<int> m_lags = new(LagsOfReport);
    private int m_firstTick;

    public void Add(int tick, long timeNextRun, MessageMeta? meta)
    {
        if (meta == null)
            return;
        if (m_lags.Count == 0)
            m_firstTick = tick;
        // Positive when the interval was received before its time to run, negative when it came
        // too late.
        m_lags.Add(checked((int)(timeNextRun - meta.EndReceivingTimestamp)));
    }

    /// <summary>
    /// Gives null until ten lags are there. The lags are copied before the list is cleared, and the
    /// empty list makes the next Add note a new first tick.
    /// </summary>
    public AICommExecutionLags? TryGetAICommand()
    {
        if (m_lags.Count < LagsOfReport)
            return null;
        var report = new AICommExecutionLags { FirstTick = m_firstTick, Lags = [.. m_lags] };
        m_lags.Clear();
        return report;
    }
}

/// <summary>How long the server's intervals are on their way, in milliseconds.</summary>
public sealed class ComplexMessagePingAverageProfiler
{
    /// <summary>The server sends an interval so long before it begins.</summary>
    private const int Lead = 300;

    private long m_complexMessagePingSum;
    private int m_complexMessagePingCount;

    /// <summary>
    /// -1 means that no interval was counted.
    /// </summary>
    public int GetAvg() => m_complexMessagePingCount == 0 ? -1 : int.CreateSaturating(m_complexMessagePingSum / m_complexMessagePingCount);

    public void Add(long logicExecutionIntervalTimeNext, ComplexBattleMessage complexMessage)
    {
        // Start minus Lead is the moment of sending. An interval that begins at 10000 on the
        // client's clock and is received at 9750 was sent at 9700, so its ping is 50.
        var ping = complexMessage.Meta.EndReceivingTimestamp - Utils.ServerMilliTimeToClientMilliTime(logicExecutionIntervalTimeNext) + Lead;
        // Intervals up to the resumption tick are left out, and so are results below 1 ms, which
        // would pull the average down.
        if (complexMessage.Tick <= ClientBattleContext.ResumptionTick || ping < 1)
            return;
        m_complexMessagePingSum += ping;
        m_complexMessagePingCount++;
    }
}

/// <summary>Written by the logic thread; the main thread may read while the last tick still runs.</summary>
internal sealed class Freezes(int alarming)
{
    /// <summary>
    /// The queue can be read while it is written, but Count and Sum walk it separately and may
    /// differ by a freeze added in between.
    /// </summary>
    private readonly System.Collections.Concurrent.ConcurrentQueue<(int Tick, int Length)> m_all = [];

    public int Count => m_all.Count;

    public int Sum => m_all.Sum(freeze => freeze.Length);

    public void Add(int tick, int length) => m_all.Enqueue((tick, length));

    /// <summary>
    /// Gives for example "120:45,300:3200!" when the alarm length is 3000.
    /// </summary>
    public override string ToString() => string.Join(',', m_all.Select(freeze => $"{freeze.Tick}:{freeze.Length}{(freeze.Length >= alarming ? "!" : "")}"));
}
