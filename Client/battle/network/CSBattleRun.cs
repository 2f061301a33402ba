/*
 * Drives the client's side of a running battle, from its start until the hand-over to
 * CSBattleFinish. CSBattleRun processes interval messages in Update and asks for a session restore
 * when the server stays silent too long, or when orders sent in a match do not come back. It can
 * hold the logic thread through one wait handle, which has to be set before the state goes away.
 * The server's BattleFinishNotification leads to CSBattleEndingWaiter, which lets the logic play
 * up to the last tick and then moves on to CSBattleFinish.
 */
using System.Threading;

namespace com.stonecrow.vyr.scenes.battle.network;

/// <summary>While the battle runs: hands the server's messages on, watches the connection, and waits for the end.</summary>
public sealed class CSBattleRun : CSBattleState
{
    private readonly CSPeriodicTimeSynchronizer m_periodicTimeSynchronizer = new(isApplySynchronization: !BattleStartModeHelper.IsServerPvE);
    private readonly int m_intervalType = MessageHelper.GetMessageType<ComplexBattleMessage>();
    private BattleRunCheckerWaitMessage m_checkerWaitMessage = null!;
    /// <summary>
    /// Stays null except in a PvP match that is not merely observed. OnEnd takes null as the sign
    /// that WatchOrders subscribed nothing.
    /// </summary>
    private ConnectionHoleChecker? m_holeChecker;
    /// <summary>
    /// Not null exactly while this state holds the logic. Both pause reasons share it, so a single
    /// Set lets the logic go on.
    /// </summary>
    private ManualResetEvent? m_logicWaitHandle;
    /// <summary>
    /// Zero means that no waiter has been added.
    /// </summary>
    private int m_waiterId;

    private enum PauseLogicReason { CSBattleRunDeactivate, ApplicationPause }

    private ClientBattleNetworkConnector Owner => (ClientBattleNetworkConnector)NetworkConnector;

    public override string StateToString() => "Run";

    /// <summary>The client's own logic has ended the battle, so the server's word is due.</summary>
    public void ClientLogicBattleFinishNotify()
    {
        // A repeated notice must not add a second waiter, since OnEnd can remove just the one
        // whose id is kept here.
        if (m_waiterId == 0)
            m_waiterId = ClientBattleContext.Screen.MessageWaiter.AddWaiter(MessageHelper.GetMessageType<BattleFinishNotification>(),
                MessageWaiterOptions.ShowWaitingWindow | MessageWaiterOptions.NotMandatoryMessage, null, OnFinishNotReceived);
    }

    public override void OnStart()
    {
        // Built here because a field initializer cannot read the instance's NetworkConnector.
        m_checkerWaitMessage = new(NetworkConnector);
        Owner.BattleRun = this;
        Owner.CloseStartBattleCancellationNotificationWaiter();
        Network.MessageDispatcher.Register(MessageHelper.GetMessageType<BattleFinishNotification>(), OnBattleFinish);
        Push(m_periodicTimeSynchronizer);
        // An observer's orders never come back.
        if (BattleStartModeHelper.IsPvP && !BattleStartModeHelper.IsOB)
            WatchOrders();
    }

    public override void OnActivate()
    {
        // Becoming active is not enough to resume: if the application is still paused, the handle
        // stays until its resume event.
        TryResumeLogic();
        m_periodicTimeSynchronizer.SetActive(true);
    }

    /// <summary>A mission holds while its session is restored; a match goes on with the intervals that it has.</summary>
    public override void OnDeactivate()
    {
        // When the application quits or the connector has ended, no restore will follow for which
        // the logic would have to be held.
        if (BattleStartModeHelper.IsServerPvE && NetworkConnector.ApplicationStatus != ApplicationEvent.Quit && InternalState != InternalConnectorState.Ended)
            PauseLogic(PauseLogicReason.CSBattleRunDeactivate);
        m_periodicTimeSynchronizer.SetActive(false);
    }

    public override void OnEnd()
    {
        Owner.BattleRun = null;
        // The screen may already be gone when the scene is torn down, and its waiters with it.
        if (m_waiterId != 0 && ClientBattleContext.Screen != null)
            ClientBattleContext.Screen.MessageWaiter.RemoveWaiter(m_waiterId);
        // Resumes without the checks of TryResumeLogic. After this state nobody else knows the
        // handle, so the logic would wait on it for good.
        ResumeLogic();
        SafeUnregister(OnBattleFinish);
        NetworkConnector.ConnectorStateClose(m_periodicTimeSynchronizer);
        if (m_holeChecker == null)
            return;
        // Both events outlive this state. Left subscribed, they would go on feeding the checker of
        // a battle that is over.
        AICommandHelper.OnAICommandSended -= m_holeChecker.OnAICommandSended;
        ClientBattleContext.LogicManager.OnIntervalReceived -= OnIntervalReceived;
    }

    public override void Update()
    {
        // The silence check runs only when no interval message was processed in this pass. The
        // pattern both rejects HaveTime and keeps the other value as the reason for the restore.
        // The hole checker gets its turn only if no restore was asked for, and rests while the
        // state is inactive or the battle is finished.
        if (!Network.ProcessingOneTypeReceivedMessages(m_intervalType) && m_checkerWaitMessage.Check() is not TimeoutExpiredReason.HaveTime and var reason)
            NetworkConnector.ToSessionRestore(SessionRestoreStatusConverter.ConvertToSessionRestoreReason(reason), null);
        else if (IsActive && !ClientBattleContext.IsBattleFinished)
            m_holeChecker?.Update(ClientBattleContext.CurrentTick);
    }

    public override void OnNetworkEvent(NetworkEventType eventType) => RestoreOrFail(eventType, LogicManager.BattleFailedText);

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        // Every event but Pause tries to resume, yet the logic moves only if the session is
        // restored too. The server is told in both cases.
        if (appEvent == ApplicationEvent.Pause)
            PauseLogic(PauseLogicReason.ApplicationPause);
        else
            TryResumeLogic();
        Connector.TellServer(appEvent);
    }

    private void WatchOrders()
    {
        // The checker compares the commands that this client sends with those that return in the
        // received intervals, counting from the current tick. A command missing too long leads to
        // a session restore.
        m_holeChecker = new(
            onRestored => NetworkConnector.ToSessionRestore(SessionRestoreReason.ServerNotSendAICommandTooLong, onRestored), ClientBattleContext.CurrentTick);
        AICommandHelper.OnAICommandSended += m_holeChecker.OnAICommandSended;
        ClientBattleContext.LogicManager.OnIntervalReceived += OnIntervalReceived;
    }

    /// <summary>
    /// The checker cannot be null here, because WatchOrders creates it before it subscribes this
    /// handler.
    /// </summary>
    private void OnIntervalReceived(LogicExecutionInterval interval) => m_holeChecker!.OnIntervalReceived(interval.Commands);

    private void PauseLogic(PauseLogicReason reason)
    {
        // If the application is paused while a mission's restore already holds the logic, the
        // second call adds nothing. A second handle would overwrite the first, which could then no
        // longer be set.
        if (m_logicWaitHandle != null)
            return;
        SCDebug.Debug($"CSBattleRun.PauseLogic (reason={reason})");
        ClientBattleContext.LogicExecutor.AddWaitHandle(m_logicWaitHandle = new(false));
    }

    private void TryResumeLogic()
    {
        // Both conditions are needed. A session restored while the application sleeps leaves the
        // logic held, and so does an application that wakes before the session is back.
        if (NetworkConnector is { ApplicationStatus: ApplicationEvent.Resume, SessionStatus: SessionEventType.SessionRestored })
            ResumeLogic();
    }

    private void ResumeLogic()
    {
        if (m_logicWaitHandle == null)
            return;
        SCDebug.Debug("CSBattleRun.ResumeLogic");
        m_logicWaitHandle.Set();
        // A manual reset event stays signalled once set, so the next pause needs a fresh one.
        // Clearing the field makes PauseLogic create it.
        m_logicWaitHandle = null;
    }

    private void OnFinishNotReceived() => Become(new CSBattleStartingFailed(BattleErrorTexts.NoAnswer,
        ExplanatoryDebugInfo.CSExpectedServerMessageWasNotReceived(EDIPInputStyle.ErrorOnly, typeof(BattleFinishNotification)),
        LogoutReason.ConnectionTroubles));

    private void OnBattleFinish(Message message)
    {
        var finish = (BattleFinishNotification)message;
        var ownTick = ClientBattleContext.BattleSideFinishTick;
        // -1 means that the client's logic has not ended the battle. If it stopped at tick 900 and
        // the server's last tick is 950, the client cannot play the missing 50 ticks, and the
        // battle ends as an error. A stop at 950 or later passes.
        if (ownTick != -1 && ownTick < finish.LastTick)
        {
            SCDebug.Error("CSBattleRun::The client logic informed about stop, but the server logic requires continue execution",
                new ClientEventPairList { { CEParamNameI.LastTickClient, ownTick }, { CEParamNameI.LastTickServer, finish.LastTick } });
            Become(new CSBattleFinish(MainStartMode.FromBattle, LogoutReason.Error, needDeleteResumptionBattleInfo: true));
            return;
        }
        // The logic runs some ticks past the server's last one, and the ending waiter must use the
        // same limit as LogicStopDelayed. A notification without an alliance passes false as the
        // first argument.
        var lastTick = finish.LastTick + LogicThread.ExtraTicksAfterFinishBattle;
        ClientBattleContext.LogicManager.LogicStopDelayed(finish.Alliance != null && BattleEntityUtils.IsAllyAlliance(finish.Alliance),
            finish.LastTick, lastTick);
        Become(new CSBattleEndingWaiter(lastTick, MainStartMode.FromBattle));
    }

    private sealed class BattleRunCheckerWaitMessage(INetworkConnector connector) : NetworkConnectorCheckerWaitMessage(connector)
    {
        /// <summary>
        /// Silence is accepted while a mission runs by itself or the logic stands still for the
        /// graphics. Otherwise the base class's time limit decides.
        /// </summary>
        protected override bool IsHaveTime(long now) =>
            ClientBattleNetworkConnector.IsServerPveNormalExecuting || ClientBattleContext.IsLogicPausedForGraphic || base.IsHaveTime(now);
    }
}

/// <summary>The server has ended the battle; the view plays on to its last tick.</summary>
public sealed class CSBattleEndingWaiter(int lastWorkingTick, MainStartMode startMode) : CSBattleState
{
    public override string StateToString() => "Run";

    public override void OnApplicationEvent(ApplicationEvent appEvent) => Connector.TellServer(appEvent);

    public override void Update()
    {
        var (tick, ownEnd) = (ClientBattleContext.CurrentTick, ClientBattleContext.ActualBattleFinishTick);
        var isStopped = ClientBattleContext.BattleState == BattleState.Stop;
        // Waiting goes on while the last tick lies ahead, the logic is not stopped and its own end
        // is unknown (-1) or still to come. With a last tick of 1000 and an own end at 980, the
        // wait stops at tick 980 and the error below is logged; at tick 1000 it stops without one.
        if (tick < lastWorkingTick && !isStopped && (ownEnd == -1 || tick < ownEnd))
        {
            Network.ProcessingOneReceivedMessage();
            return;
        }
        if (tick < lastWorkingTick)
            SCDebug.Error($"CSBattleEndingWaiter::The client logic {(isStopped ? "was stopped" : "informed about stop")}, but the server logic requires continue execution", new ClientEventPairList
            {
                { CEParamNameI.CurrentTick, tick }, { CEParamNameI.BattleFinishTick, ClientBattleContext.BattleFinishTick },
                { CEParamNameI.BattleSideFinishTick, ClientBattleContext.BattleSideFinishTick }, { CEParamNameI.LastWorkingTick, lastWorkingTick },
                { CEParamNameI.ActualBattleFinishTick, ownEnd },
            });
        // An early stop is logged but changes nothing in the outcome: the battle counts as
        // finished either way.
        Become(new CSBattleFinish(startMode, LogoutReason.BattleIsFinished, needDeleteResumptionBattleInfo: true));
    }
}
