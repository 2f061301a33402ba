/*
 * Carries out one tick in a fixed order: posted actions, then orders, then the model's own step,
 * then reports to the server and the batch for the view, and last the schedule. GatherOrders fills
 * m_aiCommands and PerformOrders empties it, so the list carries nothing into the next tick. An
 * exception in an order or in the model's step becomes a LogicAbortException, which leaves Run and
 * ends the thread, while one in a posted action is only logged.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

// What happens in a tick.
public sealed partial class LogicThread
{
    private readonly List<AIComm> m_aiCommands = new(8);
    private readonly LogicExecutionIntervalProfiler m_logicExecutionIntervalProfiler = new();

    private void RunTick()
    {
        // Both are taken first: the tick count may pass ResumptionTick during the tick, and
        // ScheduleNextTick moves the due time.
        var (wasLive, executionTime) = (IsLive, DueTime);
        m_startIterationRun = Utils.GetMilliTicks();
        m_suppressWarningExpectCommandFromServer = false;
        m_batches.Logic.IsFastExecution = IsFast;
        if (BattleStartModeHelper.IsPvP && Tick > 0)
            LogicFreezeProfiler.NextTick(Tick, m_startIterationRun);
        RunPosted();
        GatherOrders();
        PerformOrders();
        Process();
        // Stop can come while the model is working; from then on nothing is sent or pushed.
        if (m_isTerminated)
            return;
        if (wasLive && BattleStartModeHelper.IsWithServer && !BattleStartModeHelper.IsOB)
            ReportState();
        if (m_logicExecutionIntervalProfiler.TryGetAICommand() is { } lags)
            AICommandInitAndSend(lags);
        (m_batches.Logic.Tick, m_batches.Logic.ExecutionTime) = (Tick, executionTime);
        // Tick and time have to be in the batch before it is handed over.
        m_batches.Push();
        ScheduleNextTick(executionTime);
    }

    private void RunPosted()
    {
        // Cleared before the queue is emptied. PostAtOnce enqueues first and sets the flag
        // afterwards, so an action that comes too late for this pass leaves the flag set for the
        // next.
        m_isPostUrgent = false;
        // The lock is held while the actions run, so other threads that post wait for them. An
        // action may post itself, as the lock is reentrant, and the new one runs in the same pass.
        lock (m_lockTransmittedData)
            while (m_posted.TryDequeue(out var action))
                Call(action);
    }

    /// <summary>Between two ticks, however long the battle is held there.</summary>
    private void ShowPosted()
    {
        RunPosted();
        if (m_batches.Logic.Commands.Count > 0)
            m_batches.Push();
    }

    private void GatherOrders()
    {
        var interval = m_orders.Logic.LogicExecutionInterval;
        if (!IsServerDriven)
            m_orders.WarmPop();
        else if (interval.Tick == Tick)
        {
            // The orders belong to the interval's first tick: with ticks 40 to 47 they are taken
            // at 40. Clearing them keeps them from being taken twice.
            interval.CopyTo(m_aiCommands);
            interval.ClearAICommands();
            if (BattleStartModeHelper.IsPvP && IsLive)
                m_logicExecutionIntervalProfiler.Add(Tick, DueTime, interval.Meta);
        }
        m_aiCommandLogReader.Read(m_aiCommands, Tick);
        // Appended last, so they are performed after the interval's orders.
        m_aiCommands.AddRange(m_orders.Logic.UntickedAICommands);
        m_orders.Logic.UntickedAICommands.Clear();
    }

    private void PerformOrders()
    {
        if (m_aiCommands.Count == 0)
            return;
        // In a mission the server follows the client. It hears of an order before the tick, which may be the battle's last.
        var isReported = BattleStartModeHelper.IsServerPvE && IsLive && !m_aiCommandLogReader.Enabled;
        foreach (var order in m_aiCommands)
        {
            // During a sync repair, the orders of an inactive side are neither sent nor performed,
            // but the log written below still contains them.
            if (m_battle.SyncRepairOpen && m_battle.Sides.TryGetValue(order.SideId, out var side) && !side.Active)
                continue;
            if (isReported)
            {
                order.SenderTick = Tick;
                AICommandSend(order);
            }
            Perform(order);
        }
        GetAICommandLogWriter.Write(m_aiCommands, Tick);
        m_aiCommands.Clear();
    }

    private void Perform(AIComm order)
    {
        try
        {
            // Zero means success; any other code is logged and the battle goes on.
            if (BattleAct.performCommand(m_battle, order) is not 0 and var code)
                LogFailure(order, code);
            if (order is AICommBoostBuyAndApply && SDKCtrl.Instance != null)
                SDKCtrl.Instance.PostAction(() => LuaManager.Instance.SendMsgToLua("BATTLE_TAC_PROP_USE_BUY", ""));
            AICommandExecutionProfiler.NextCommand(Tick, order);
        }
        catch (Exception error)
        {
            throw new LogicAbortException("Execution of AI command caused an exception", Describe(order), error);
        }
    }

    private void LogFailure(AIComm order, int code)
    {
        // Finds the constant's name for the log by its value. The prefix is tested first, so only
        // those fields are converted; an unknown code gives null.
        var name = typeof(AICommErrorCodes).GetFields()
            .FirstOrDefault(known => known.Name.StartsWith("ERROR_") && Convert.ToInt32(known.GetValue(null)) == code)?.Name;
        var parameters = Describe(order);
        parameters.Add(CEParamNameS.Error, name);
        parameters.Add(CEParamNameI.ErrorCode, code);
        parameters.Add(CEParamNameI.CurrentTick, Tick);
        // Negative codes count as warnings, positive ones as errors.
        if (code < 0)
            SCDebug.Warning("AI command failed", parameters);
        else
            SCDebug.Error("AI command failed", parameters);
    }

    private static ClientEventPairList Describe(AIComm order) => new() { { CEParamNameS.Class, order.GetType().Name } };

    private void Process()
    {
        try
        {
            BattleAct.process(m_battle);
        }
        catch (Exception error)
        {
            throw new LogicAbortException("Logic process exception", null, error);
        }
        // Reached only if the model's step has not thrown.
        m_orders.Logic.IsExecuted = true;
        GetAICommandLogWriter.Write(Tick);
    }

    private void ReportState()
    {
        // Catches a failed send too, so a LogicAbortException from AICommandSend is only logged
        // here, whereas in PerformOrders it ends the logic.
        try
        {
            if (BattleAct.tryInitCRC(m_battle) is { } digest)
                AICommandInitAndSend(digest);
            // The first condition also guards the remainder against a division by zero. An
            // interval of 50 reports at 50, 100 and so on.
            if (m_battle.SyncTestInterval > 0 && Tick % m_battle.SyncTestInterval == 0)
                AICommandInitAndSend(new AICommSyncTest { Value = Tick });
        }
        catch (Exception error)
        {
            SCDebug.Exception("Logic tryInitCRC exception", error);
        }
    }

    /// <summary>
    /// For commands that the client makes itself, which have no sender yet; they go out under its
    /// own side.
    /// </summary>
    private void AICommandInitAndSend(AIComm order)
    {
        (order.SenderTick, order.GraphicsTick, order.SideId) = (Tick, DebugGraphicsTick, ClientBattleContext.OwnSide.Id);
        AICommandSend(order);
    }

    private static void AICommandSend(AIComm order)
    {
        try
        {
            // After the end of the battle, commands are dropped silently.
            if (!ClientBattleContext.IsBattleFinished)
                AICommandHelper.SendCommand(order);
        }
        catch (Exception error)
        {
            throw new LogicAbortException("LogicThread::Sending of AI command caused an exception", Describe(order), error);
        }
    }
}
