/*
 * Turns the server's messages into intervals of ticks that the logic thread may run.
 * ListenToServer makes the manager ready for the start message; AppointStartBattle then fixes the
 * schedule and grants the first ticks, and OnInterval adds the following ones with their orders.
 * Intervals must join without gaps, since m_logicExecutionIntervalTimeNext is carried from one to
 * the next and GrantedTick tells where the next has to begin. OnBattleFinish closes the sequence,
 * after which an interval is only logged. Messages out of sequence end the battle through
 * FailBySequence.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

// What the server says about time: the start, the intervals and the end.
public sealed partial class LogicManager
{
    private readonly ComplexMessagePingAverageProfiler m_complexMessagePingAverageProfiler = new();
    private AppointStartMessageWaitStatus m_appointStartMessageWaitStatus;

    /// <summary>The server's time at which the next interval begins.</summary>
    private long m_logicExecutionIntervalTimeNext;

    private bool m_unhandledComplexBattleMessageSuppress;

    /// <summary>
    /// Raised before the interval is pushed. Its order list is shared with the copy that goes to
    /// the logic thread, so a subscriber that needs the orders later has to copy them during the
    /// call.
    /// </summary>
    public event Action<LogicExecutionInterval>? OnIntervalReceived;

    /// <summary>
    /// Pending begins with ListenToServer and is the only state in which a start message is
    /// accepted. SuppressError follows a sequence failure and keeps the next interval from raising
    /// another.
    /// </summary>
    private enum AppointStartMessageWaitStatus : byte { None, Pending, Received, Forbidden, SuppressError }

    /// <summary>A mission gets intervals only for the ticks that it repeats when the player comes back to it.</summary>
    private static bool IsFedByServer => BattleStartModeHelper.IsPvP || (BattleStartModeHelper.IsServerPvE && ClientBattleContext.ResumptionTick > 0);

    /// <summary>
    /// Null without a live network, so that the handlers can still be taken off during teardown;
    /// ListenToServer, in contrast, requires one.
    /// </summary>
    private static MessageDispatcher? Dispatcher => ClientBattleContext.Network is { IsDisposed: false } network ? network.MessageDispatcher : null;

    private static int GrantedTick => ClientBattleContext.AICommandContext.Graphics.MaxWorkingTick;

    public void AppointStartBattle(AppointStartMessage notification)
    {
        SCDebug.Assert(BattleStartModeHelper.IsWithServer);
        if (m_appointStartMessageWaitStatus != AppointStartMessageWaitStatus.Pending)
        {
            FailBySequence(nameof(AppointStartMessage));
            return;
        }
        m_appointStartMessageWaitStatus = AppointStartMessageWaitStatus.Received;
        // A battle fed by the server keeps to the time in the message, which may lie ahead or in
        // the past. A mission that runs on its own starts now, on the server's clock.
        var start = IsFedByServer ? notification.Time : Utils.GetServerMilliTicks();
        var clientStart = Utils.ServerMilliTimeToClientMilliTime(start);
        SCDebug.Info($"AppointStartMessage::time={Utils.FormattedTime(clientStart)}, nowTime={Utils.GetMilliTicks()}, "
            + $"clientStartTime={clientStart}, serverStartTime={start}, lastTick={notification.LastTick}");
        Executor.ServerStartTime = start;
        GrantFirstTicks(start, notification.LastTick);
        if (IsActiveAndEnabled)
            StartRoutine(WaitForStart(clientStart));
        else
        {
            SCDebug.Error($"Logic manager is not active and it can not properly start the battle (enabled={Enabled}, gameObject.active={SceneObject.ActiveSelf})");
            BattleStarted();
        }
        UpdateResumptionBattleInfo(notification.Time);
        ClientBattleContext.StartBattle();
    }

    /// <summary>
    /// Errors in the stored info are only logged, because StartBattle still has to follow.
    /// </summary>
    private static void UpdateResumptionBattleInfo(long startTime)
    {
        try
        {
            if (ClientBattleContext.ResumptionTick == -1 && Preferences.Has(ClientConfiguration.Instance.PrefKeys.BattleResumptionInfo))
                ResumptionBattleInfoUtils.Save(ResumptionBattleInfoUtils.Load() with { StartTime = startTime });
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    /// <summary>Pushed at once, also during a dialog: the next interval would take its place.</summary>
    private static void Grant(LogicExecutionInterval interval, int length, bool isLast)
    {
        ClientBattleContext.AICommandContext.Graphics.SetLogicExecutionInterval(interval, length, isLast);
        ClientBattleContext.AICommandContext.Push();
    }

    /// <summary>
    /// The interval is a struct whose list is created by the first order, so without ref that list
    /// would be lost with the copy. Null and foreign messages are logged and left out, and the
    /// other orders still count.
    /// </summary>
    private static void AddOrder(ref LogicExecutionInterval interval, Message? message)
    {
        const string missing = "ComplexReceiveAICommand::Message is null", foreign = "ComplexReceiveAICommand::Sub message is not ai command";
        if (message == null)
            SCDebug.Error($"{missing} (tick={interval.Tick})", missing);
        else if (message is not AIComm order)
            SCDebug.Error($"{foreign} (tick={interval.Tick}, class='{message.GetType().Name}')", foreign);
        else
        {
            order.Meta = interval.Meta;
            interval.AddAICommand(order);
            SCDebug.DebugFmt("ComplexReceiveAICommand [tick={0}]: {1}", interval.Tick, order);
        }
    }

    /// <summary>
    /// With 40 as GrantedTick, ticks 40 to 44 are accepted; 44 to 48 would leave a gap, and 40 to
    /// 40 would grant nothing. A refused message moves neither GrantedTick nor the schedule.
    /// </summary>
    private static bool ContinuesGrantedTicks(ComplexBattleMessage message)
    {
        const string gap = "ComplexBattleMessage.Tick not equal to MaxWorkingTick", empty = "ComplexBattleMessage.LastTick not greater than MaxWorkingTick";
        if (message.Tick != GrantedTick)
            SCDebug.Error($"{gap} (tick={message.Tick}, maxWorkingTick={GrantedTick})", gap);
        else if (message.LastTick <= GrantedTick)
            SCDebug.Error($"{empty} (lastTick={message.LastTick}, maxWorkingTick={GrantedTick})", empty);
        else
            return true;
        return false;
    }

    private void ListenToServer()
    {
        m_appointStartMessageWaitStatus = AppointStartMessageWaitStatus.Pending;
        if (IsFedByServer)
            Dispatcher!.Register(MessageHelper.GetMessageType<ComplexBattleMessage>(), OnInterval);
        Dispatcher!.Register(MessageHelper.GetMessageType<BattleFinishNotification>(), OnBattleFinish);
    }

    private void StopListeningToServer()
    {
        Dispatcher?.SafeUnregister(OnInterval);
        Dispatcher?.SafeUnregister(OnLateInterval);
        Dispatcher?.SafeUnregister(OnBattleFinish);
    }

    /// <summary>
    /// Runs at the finish message and again from LogicStop, so it has to bear being repeated.
    /// </summary>
    private void RefuseFurtherIntervals()
    {
        Dispatcher?.SafeUnregister(OnInterval);
        Dispatcher?.SafeRegister(MessageHelper.GetMessageType<ComplexBattleMessage>(), OnLateInterval);
    }

    private void GrantFirstTicks(long start, int lastTick)
    {
        var firstTick = ClientBattleContext.IsResumptionFromSnapshot ? ClientBattleContext.ResumptionTick : LogicThread.FirstLiveLogicTick;
        // Replaces the provisional schedule of tick 0. With a start of 10000, a first tick of 5
        // and 100 per tick, the next interval begins at 10500. The cast makes the product a long
        // before it can overflow.
        m_logicExecutionIntervalTimeNext = start + (long)firstTick * LogicThread.ProcessLogicTimeout;
        // Coming back from a snapshot, the logic starts only here. InitiateExecutionFirstLogicTick
        // must not have run before, as LogicStart asserts that it is called once.
        if (ClientBattleContext.IsResumptionFromSnapshot)
            LogicStart(start);
        // A mission may send 0 for no granted ticks. If lastTick equals firstTick, that is no
        // error either, but nothing is granted.
        if (lastTick < firstTick && (BattleStartModeHelper.IsPvP || lastTick != 0))
            SCDebug.Error("currentTick > AppointStartMessage.LastTick",
                new ClientEventPairList { { CEParamNameI.CurrentTick, firstTick }, { CEParamNameI.LastTick, lastTick } });
        if (firstTick < lastTick)
            Grant(NextInterval(firstTick, lastTick), Math.Min(lastTick, LogicThread.LogicTicksIntervalDefault), isLast: false);
    }

    private IEnumerator WaitForStart(long clientStart)
    {
        var hud = Screen.GUIBattleDispatcher.GUI2D;
        if (hud.PopupDialog.TrySavedShow() && GUILoadingWindow.Instance != null)
        {
            hud.TopCollider.SetActive(true);
            GUILoadingWindow.Instance.Hide();
        }
        ClientContext.LoadingStatus.SetState(ClientBattleLoadingStatus.WaitToSynchroStartBattle);
        // Waits for whichever is later, the first tick after 0 or the appointed time.
        while (ClientBattleContext.CurrentTick <= 0 || Utils.GetMilliTicks() < clientStart)
            yield return null;
        BattleStarted();
    }

    /// <summary>
    /// Call it once per interval and in tick order, since each call moves the schedule on. At 10000
    /// with 100 per tick, ticks 40 to 44 get 10000 and leave 10400 for the next.
    /// </summary>
    private LogicExecutionInterval NextInterval(int tick, int lastTick, MessageMeta? meta = null)
    {
        var interval = new LogicExecutionInterval(m_logicExecutionIntervalTimeNext, tick, lastTick, meta);
        m_logicExecutionIntervalTimeNext += (long)LogicThread.ProcessLogicTimeout * (lastTick - tick);
        return interval;
    }

    private void OnInterval(Message received)
    {
        var message = (ComplexBattleMessage)received;
        if (m_appointStartMessageWaitStatus is AppointStartMessageWaitStatus.None or AppointStartMessageWaitStatus.Pending)
        {
            FailBySequence(nameof(ComplexBattleMessage));
            return;
        }
        if (!ContinuesGrantedTicks(message))
            return;
        // The interval that passes the resumption tick is the last one a mission needs. With 100
        // as that tick, 96 to 100 keeps the handler and 100 to 104 swaps it, but is still added
        // below.
        if (BattleStartModeHelper.IsServerPvE && ClientBattleContext.ResumptionTick < message.LastTick)
            RefuseFurtherIntervals();
        // Has to come before NextInterval, which overwrites the expected time that the arrival is
        // measured against.
        m_complexMessagePingAverageProfiler.Add(m_logicExecutionIntervalTimeNext, message);
        var interval = NextInterval(message.Tick, message.LastTick, message.Meta);
        // No messages means an interval without orders; it must still be added, because it grants
        // its ticks.
        foreach (var order in message.Messages ?? [])
            AddOrder(ref interval, order);
        AddInterval(interval, isLast: false);
    }

    private void OnBattleFinish(Message received)
    {
        RefuseFurtherIntervals();
        Dispatcher!.SafeUnregister(OnBattleFinish);
        // The end is shown while the battle goes on for a moment, with ticks that the client grants itself.
        var lastTick = ((BattleFinishNotification)received).LastTick + LogicThread.ExtraTicksAfterFinishBattle;
        // Starts at GrantedTick, so it joins the last interval without a gap. Missions get nothing
        // here, as they don't depend on granted ticks at their end.
        if (BattleStartModeHelper.IsPvP)
            AddInterval(NextInterval(GrantedTick, lastTick, received.Meta), isLast: true);
    }

    private void OnLateInterval(Message message)
    {
        if (!m_unhandledComplexBattleMessageSuppress)
            SCDebug.Error($"Receiving a message {nameof(ComplexBattleMessage)} after battle finishing is unacceptable");
        m_unhandledComplexBattleMessageSuppress = true;
    }

    private void AddInterval(LogicExecutionInterval interval, bool isLast)
    {
        OnIntervalReceived.SCSafeInvoke(interval);
        // Counted before Grant, because the push copies the count into the queue along with the
        // interval.
        ClientBattleContext.AICommandContext.Graphics.IncrementIntervalCount();
        Grant(interval, interval.LastTick - interval.Tick, isLast);
        AICommandsExecute();
    }

    private void FailBySequence(string message)
    {
        // Logged before the status is overwritten, so that the entry shows the state in which the
        // message came.
        SCDebug.Error($"Violating the sequence of receiving a message (message={message}, status={m_appointStartMessageWaitStatus})");
        m_appointStartMessageWaitStatus = AppointStartMessageWaitStatus.SuppressError;
        Fail(ExplanatoryDebugInfo.CSMessage(EDIPInputStyle.Fully, ConnectorStateErrors.ViolatedNetworkProtocol, message), LogoutReason.Error);
    }
}
