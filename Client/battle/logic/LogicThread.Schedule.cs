/*
 * Decides when the next tick may run, in a loop where each pass checks everything anew. A pass
 * sits out at most one queued wait handle; if there was none, it asks IsTickDue, and RunTick
 * follows only when that had nothing to wait for. While IsServerDriven holds, ticks need an
 * interval from the server; otherwise MayTickAlone keeps the client's own schedule. Both lead to
 * m_serverTimeNextRun, which ScheduleNextTick moves on after a tick; as long as it lies in the
 * past, ticks follow one another without a wait. Other threads hand over their requests through
 * volatile flags or under m_lockTransmittedData.
 */
using System.Threading;

namespace com.stonecrow.vyr.scenes.battle.logicservice;

// When a tick runs. All of this belongs to the logic thread.
public sealed partial class LogicThread
{
    // Lags, in periods.
    private const int LagForFiveTimes = 30, LagForFullSpeed = 50;

    private Battle m_battle = null!;
    private ClientBattleAICommandContext m_orders = null!;
    private ClientBattleLogicCommandContext m_batches = null!;
    private WaitHandle[] m_wakeSignals = [];
    private long m_serverTimeNextRun, m_startIterationRun;
    /// <summary>
    /// m_lastExecutableTick is exclusive: an interval from tick 40 to 48 lets 40 to 47 run, and at
    /// 48 the next interval is needed.
    /// </summary>
    private int m_lastExecutableTick, m_fastExecutionLogicToTick = NoTick;
    /// <summary>
    /// m_isLogicPaused is this thread's copy of m_isLogicPausedNew. The difference between them
    /// reveals a resume, which m_isLogicWasResumed keeps until a check has used it.
    /// </summary>
    private bool m_isLogicPaused, m_isLogicWasResumed, m_isLogicWasResumedAtLeastOnce;
    private bool m_suppressWarningExpectCommandFromServer, m_suppressWarningDetaineesLogicProcess;
    private FastExecutionState m_fastExecutionState;

    private enum FastExecutionState { None, X3, X5, Fast }

    private int Tick => m_battle.GlobalTick;

    private int MaxWorkingTick => m_orders.Logic.MaxWorkingTick;

    private bool IsFast => m_fastExecutionLogicToTick != NoTick;

    /// <summary>The ticks that the server has seen already are behind.</summary>
    private bool IsLive => Tick >= ClientBattleContext.ResumptionTick;

    /// <summary>
    /// A mission on a server replays the ticks before ResumptionTick from the server's intervals
    /// and goes on by its own schedule from there, so the answer can change during a battle.
    /// </summary>
    private bool IsServerDriven => BattleStartModeHelper.IsPvP || (BattleStartModeHelper.IsServerPvE && !IsLive);

    private long DueTime => Utils.ServerMilliTimeToClientMilliTime(m_serverTimeNextRun);

    private void Run()
    {
        m_wakeSignals = [m_wake];
        if (!IsServerDriven)
            RestartSchedule();
        while (!m_isTerminated)
        {
            if (!WaitForHandle() && IsTickDue())
                RunTick();
        }
    }

    /// <summary>
    /// Makes the next tick due now, so that time spent held is not made up by a burst of ticks.
    /// </summary>
    private void RestartSchedule() => m_serverTimeNextRun = Utils.GetServerMilliTicks();

    /// <returns>False, so that a check can end with it.</returns>
    private bool Wait(long milliseconds = Timeout.Infinite)
    {
        // A wake that comes between a check and this wait is not lost, since the AutoResetEvent
        // stays set. Several wakes can merge into one, so the caller has to check every condition
        // again.
        GameClock.WaitAny(m_wakeSignals, milliseconds);
        return false;
    }

    private bool WaitForHandle()
    {
        WaitHandle? handle;
        // The lock covers the dequeue alone; held during the wait below, it would block Post and
        // AddWaitHandle on other threads.
        lock (m_lockTransmittedData)
            if (!m_waitHandles.TryDequeue(out handle))
                return false;
        SCDebug.Debug("LogicThread.Run::WaitHandle: Start of WaitAll");
        // Index 0 is the handle itself. Any other result is a wake, after which urgent actions are
        // shown and the wait goes on.
        while (!m_isTerminated && GameClock.WaitAny([handle, m_wake], Timeout.Infinite) != 0)
            if (m_isPostUrgent)
                ShowPosted();
        SCDebug.Debug("LogicThread.Run::WaitHandle: End of WaitAll");
        if (!IsServerDriven)
            RestartSchedule();
        // True sends Run round again, so further queued handles are sat out as well before a tick
        // can run.
        return true;
    }

    /// <summary>Where it isn't, this has waited until something may have changed.</summary>
    private bool IsTickDue()
    {
        if (m_isThreadPaused)
            return Wait();
        // Read once, because another thread may change the flag between the comparison and the
        // copy.
        var isPaused = m_isLogicPausedNew;
        m_isLogicWasResumed |= m_isLogicPaused && !isPaused;
        m_isLogicPaused = isPaused;
        AdoptFastTarget();
        if (!(IsServerDriven ? HasInterval() : MayTickAlone()))
            return false;
        // Fast execution needs no case here: ScheduleNextTick leaves the due time where it is
        // until the target is reached, so lateness stays positive.
        var lateness = Utils.GetMilliTicks() - DueTime;
        if (lateness < 0)
            return Wait(-lateness);
        if (BattleStartModeHelper.IsPvP && !IsFast)
            WarnOfLateness(lateness);
        return true;
    }

    private void AdoptFastTarget()
    {
        int target;
        // Taken and cleared in one step under the lock, so a request that arrives meanwhile is
        // kept for the next pass.
        lock (m_lockTransmittedData)
            (target, m_fastExecutionLogicToTickNew) = (m_fastExecutionLogicToTickNew, NoTick);
        // Also covers the usual case of no request, as NoTick is -1.
        if (target < Tick)
            return;
        // A running fast execution can be extended but not shortened: on the way to 50, a request
        // for 30 is logged and dropped.
        if (target < m_fastExecutionLogicToTick)
        {
            SCDebug.Error("LogicThread.FastExecuteLogicToTick::fastExecutionLogicToTick > fastExecutionLogicToTickNewBackup", new ClientEventPairList
            {
                { CEParamNameI.CurrentTick, Tick }, { CEParamNameI.FastExecutionToTick, m_fastExecutionLogicToTick },
                { CEParamNameI.NewFastExecutionToTick, target },
            });
            return;
        }
        SCDebug.Warning($"LogicThread.FastExecuteLogicToTick::Started (currentTick={Tick}, fastExecutionToTick={target}, maxWorkingTick={MaxWorkingTick})");
        // An extension doesn't call the start handler again, so one start is paired with one
        // completion.
        if (!IsFast)
            Call(m_fastExecutionStartHandler);
        m_fastExecutionLogicToTick = target;
    }

    private bool HasInterval()
    {
        const string inconsistent = "LogicThread::Inconsistent logic interval";
        // Ticks are left in the current interval, so no new one is taken.
        if (Tick < m_lastExecutableTick)
            return true;
        if (!m_orders.ColdPop())
            return WaitForServer();
        var interval = m_orders.Logic.LogicExecutionInterval;
        // Intervals must join without gap or overlap; one that starts at another tick ends the
        // battle's logic.
        if (interval.Tick != Tick)
            throw new LogicAbortException(
                $"{inconsistent} (currentTick={Tick}, nextIntervalTick={interval.Tick}, m_lastExecutableTick={m_lastExecutableTick})", inconsistent);
        // A server time that runs backwards is only reported and still adopted below. The first
        // interval after a resume is exempt.
        if (!m_isLogicWasResumed && interval.ServerTime < m_serverTimeNextRun && Tick > FirstLiveLogicTick)
            SCDebug.Error("LogicThread::Invalid server time", new ClientEventPairList
            {
                { CEParamNameI.ServerTimePrev, m_serverTimeNextRun }, { CEParamNameI.ServerTimeNew, interval.ServerTime },
                { CEParamNameI.DiffTime, interval.ServerTime - m_serverTimeNextRun }, { CEParamNameI.CurrentTick, Tick },
            });
        m_isLogicWasResumed = false;
        m_serverTimeNextRun = interval.ServerTime;
        m_lastExecutableTick = interval.LastTick;
        // An interval without ticks lets none run.
        return Tick < m_lastExecutableTick;
    }

    private bool WaitForServer()
    {
        // Nothing to announce, so only a wake ends the wait, such as the one for a pushed
        // interval.
        if (m_isLogicPaused || m_suppressWarningExpectCommandFromServer)
            return Wait();
        var now = Utils.GetMilliTicks();
        if (now < DueTime)
            return Wait(DueTime - now);
        // Set even if the interval may be absent: the next pass then waits without a limit instead
        // of spinning here. RunTick clears it.
        m_suppressWarningExpectCommandFromServer = true;
        if (!m_orders.Logic.IsNextLogicExecutionIntervalCanBeAbsent)
            SCDebug.Warning($"Expect the command from server (currentTick={Tick}, maxWorkingTick={MaxWorkingTick}, "
                + $"expectServerTimeNextRun={m_orders.Logic.LogicExecutionInterval.ServerTime}, nowTime={now}, "
                + $"serverTimeNextRun={m_serverTimeNextRun}, timeNextRun={DueTime})");
        return false;
    }

    private bool MayTickAlone()
    {
        // The first live tick is timed from the server's start, one period after it. Once a resume
        // has restarted the schedule, the start time must not replace it.
        if (BattleStartModeHelper.IsServerPvE && Tick == FirstLiveLogicTick && !m_isLogicWasResumedAtLeastOnce)
        {
            if (ServerStartTime == 0)
                return Wait();
            m_serverTimeNextRun = ServerStartTime + ProcessLogicTimeout;
        }
        if (m_isLogicWasResumed)
        {
            (m_isLogicWasResumed, m_isLogicWasResumedAtLeastOnce) = (false, true);
            RestartSchedule();
        }
        // Fast execution runs on through a pause.
        return IsFast || !m_isLogicPaused || Wait();
    }

    private void WarnOfLateness(long lateness)
    {
        // With a period of 100, a tick is late from 51 ms. Of the late ticks 60, 70, 10 and 55,
        // the first and the last are reported, because the one at 10 rearms the warning.
        var isLate = IsLive && lateness > ProcessLogicTimeout / 2;
        if (isLate && !m_suppressWarningDetaineesLogicProcess && Tick > 0)
            SCDebug.Warning($"Detainees logic process ({lateness} msec, currentTick={Tick}, timeNextRun={Utils.FormattedTime(DueTime)})");
        m_suppressWarningDetaineesLogicProcess = isLate && Tick > 0;
    }

    private void ScheduleNextTick(long executionTime)
    {
        // The mission has just left the server's intervals, whose last due time would otherwise
        // count as lateness.
        if (BattleStartModeHelper.IsServerPvE && Tick == ClientBattleContext.ResumptionTick)
            RestartSchedule();
        if (Tick < m_fastExecutionLogicToTick)
            return;
        if (IsFast)
            CompleteFastExecution();
        m_serverTimeNextRun += ProcessLogicTimeout;
        // The lag is how far the present is past the next tick's due time: due at 1000 and
        // finished at 1400 with a period of 100 gives 300.
        if (BattleStartModeHelper.IsPvP && Tick > FirstLiveLogicTick && Tick != MaxWorkingTick)
            CheckBattleLag(Utils.GetMilliTicks() - executionTime - ProcessLogicTimeout);
    }

    private void CompleteFastExecution()
    {
        SCDebug.Info("LogicThread.FastExecuteLogicToTick::Completed "
            + $"(currentTick={Tick}, fastExecutionToTick={m_fastExecutionLogicToTick}, maxWorkingTick={MaxWorkingTick})");
        // Cleared before the handler is called, which therefore finds IsFast false.
        m_fastExecutionLogicToTick = NoTick;
        if (!IsServerDriven)
            RestartSchedule();
        Call(m_fastExecutionCompleteHandler);
    }

    /// <summary>A late logic catches up at a pace that the player can follow; only a very late one jumps.</summary>
    private void CheckBattleLag(long lag)
    {
        // One copy for all limits, as the property can change meanwhile. With 100, the lag limits
        // are 50, 3000 and 5000 ms, and ticks start 33 or 20 ms apart.
        var period = ProcessLogicTimeout;
        var target = MaxWorkingTick - m_orders.Logic.BattleTicksInterval;
        if (lag <= period / 2)
            SetLagState(FastExecutionState.None);
        else if (lag <= LagForFiveTimes * period && m_fastExecutionState != FastExecutionState.X5)
            Hurry(FastExecutionState.X3, period / 3);
        else if (lag <= LagForFullSpeed * period)
            Hurry(FastExecutionState.X5, period / 5);
        else if (Tick < target)
        {
            SetLagState(FastExecutionState.Fast);
            FastExecuteLogicToTick(target);
        }
    }

    private void Hurry(FastExecutionState state, int period)
    {
        SetLagState(state);
        // Measured from the tick's start, so its work counts: after 12 ms of a 33 ms pace, 21
        // remain. The loop is needed because a wake can end the wait early.
        while (!m_isTerminated && m_startIterationRun + period - Utils.GetMilliTicks() is > 0 and var rest)
            Wait(rest);
    }

    private void SetLagState(FastExecutionState state)
    {
        if (state == m_fastExecutionState)
            return;
        m_fastExecutionState = state;
        var details = $"(state={state}, currentTick={Tick}, maxWorkingTick={MaxWorkingTick})";
        if (state == FastExecutionState.None)
            SCDebug.Info("Logic is no longer lagged " + details);
        else
            SCDebug.Warning("Logic lagged " + details);
    }
}
