/*
 * Owns the battle's connection and the states that run on it. OnCreated publishes the connector in
 * ClientBattleContext, and the first update adds the starting states, or a single passive one when
 * there is no server. ClientReadyToPlay must follow once the scene is loaded: it swaps the
 * initialize waiter for the receiver of the appointed start, and that receiver makes way for
 * CSBattleRun. Restores, failures and quits are added as further states from outside this chain.
 */
namespace com.stonecrow.vyr.scenes.battle.network;

/// <summary>Takes over the loading scene's connection and runs the battle with its server.</summary>
public sealed class ClientBattleNetworkConnector : AbstractClientBattleNetworkConnector
{
    /// <summary>
    /// Both waiters are kept in fields because they are later closed or replaced by reference: this
    /// one by CSBattleRun when it starts, the other by ClientReadyToPlay.
    /// </summary>
    private readonly CSStartBattleCancellationNotificationWaiter m_startBattleCancellationNotificationWaiter = new();
    private readonly CSBattleInitializeWaiter m_battleInitializeWaiter = new();

    /// <summary>
    /// The connection is taken over with its session alive. CSBattleRun resumes its logic only in
    /// this status, so the battle must begin with it.
    /// </summary>
    public ClientBattleNetworkConnector() => SessionStatus = SessionEventType.SessionRestored;

    /// <summary>The client runs a mission by itself, so that the server's silence is no fault.</summary>
    public static bool IsServerPveNormalExecuting
    {
        get
        {
            // The ticks below may be read only once the battle context is initialized.
            if (!BattleStartModeHelper.IsServerPvE || !ClientBattleContext.IsInitialized)
                return false;
            var tick = ClientBattleContext.CurrentTick;
            // A resumed mission replays known orders up to MaxWorkingTick. With a limit of 500,
            // tick 499 still runs by itself, but from tick 500 on the client depends on the server
            // and its silence counts again.
            var waitsForOrders = ClientBattleContext.IsResumption && tick >= ClientBattleContext.AICommandContext.Graphics.MaxWorkingTick;
            // -1 means that the client's logic has not ended the battle. If it ended at tick 1200,
            // the result is true at 1199 and false from 1200 on, because then the server's finish
            // message is due.
            return !waitsForOrders && (ClientBattleContext.BattleSideFinishTick == -1 || tick < ClientBattleContext.BattleSideFinishTick);
        }
    }

    /// <summary>
    /// Set by CSBattleRun in its OnStart and cleared in its OnEnd, so it is null before the battle
    /// runs and after it.
    /// </summary>
    public CSBattleRun? BattleRun { get; internal set; }

    public override GUIWindowManager WindowManager => ClientBattleContext.Screen.WindowManager;

    public override GUIWaitingWindow WaitingWindow => ClientBattleContext.Screen.WaitingWindow;

    public override GUIDialogWindow DialogWindow => ClientBattleContext.Screen.DialogWindow;

    /// <summary>
    /// Activity in the battle counts as much as activity on the connector; the later of the two
    /// wins.
    /// </summary>
    public override long LastActivityTime => Math.Max(base.LastActivityTime, ClientBattleContext.LastActivityTime);

    public override void CreateLoadingWindow(Action<GUILoadingWindow> onCreated) =>
        GUILoadingWindowHelper.CreateLoadingWindow(ClientBattleContext.Screen.Root, onCreated);

    public override void ToSessionRestore(SessionRestoreReason reason, Action? onCompleted)
    {
        // This branch only reports the restore for debugging. The restore itself follows in either
        // case.
        if (ClientContext.ReconnectDebugOpen)
        {
            var text = $"ClientBattleNetworkConnector.ToSessionRestore, reason={reason}, BattleId={ClientBattleContext.BattleId}, "
                + $"ProfileId={ClientContext.ActiveProfile?.Profile.Id}";
            SCDebug.Warning(text);
            CrashReporter.ReportException("Test", text, Environment.StackTrace);
        }
        // Added to the present states instead of replacing one, so the battle's state is still
        // there to go on when the session is back.
        ConnectorStateAdd(new CSBattleSessionRestore(reason, onCompleted));
    }

    public void ToQuitReplay()
    {
        SCDebug.Assert(BattleStartModeHelper.IsReplay);
        Quit(MainStartMode.FromBattleReplay);
    }

    public void ToQuitOB()
    {
        SCDebug.Assert(ClientBattleContext.IsOB);
        // Set before the battle is quit, so that whatever runs during QuitBattle already finds the
        // mark.
        ClientBattleContext.IsOBQuit = true;
        ClientBattleContext.QuitBattle();
        Quit(MainStartMode.FromBattle);
    }

    /// <summary>
    /// Expects the initialize waiter to be in place, as it names that state as the one to replace.
    /// The new state sends the ready message and waits for the start.
    /// </summary>
    public void ClientReadyToPlay() => ConnectorStateNext(m_battleInitializeWaiter, new CSAppointStartBattleReceiver());

    public void CloseStartBattleCancellationNotificationWaiter() => ConnectorStateClose(m_startBattleCancellationNotificationWaiter);

    public void BattleStartingFailed(string errorText, ExplanatoryDebugInfo? debugInfo, LogoutReason reason) =>
        ConnectorStateAdd(new CSBattleStartingFailed(errorText, debugInfo, reason));

    protected override void OnCreated()
    {
        base.OnCreated();
        if (BattleStartModeHelper.IsUndefined)
            ClientBattleLoadingNetworkConnector.InitializeMapEditor();
        ClientBattleLoadingContext.LeaveScene();
        ClientBattleContext.ListenToLoadingProgress();
        ClientBattleContext.NetworkConnector = this;
        // In the map editor the connector stays disabled, as there is no battle server to talk to.
        Enabled = !BattleStartModeHelper.IsMapEditor;
    }

    protected override void OnFirstUpdate()
    {
        base.OnFirstUpdate();
        if (!BattleStartModeHelper.IsWithServer)
        {
            // A replay or other battle without a server still gets a state, but one that adds
            // nothing to its base. The return keeps the server's waiters from being added.
            ConnectorStateAdd(new CSBattleRunWithoutServer());
            return;
        }
        BindResources();
        // CSBattleRun later adds a waiter for the finish message here, so the screen's waiter must
        // know its connector by then.
        ClientBattleContext.Screen.MessageWaiter.NetworkConnector = this;
        ConnectorStateAdd(m_battleInitializeWaiter);
        ConnectorStateAdd(m_startBattleCancellationNotificationWaiter);
        ConnectorStateAdd(new CSGiveClientLogWaiter());
        ConnectorStateAdd(new CSPingWaiter());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Keeps the static context from holding on to a connector whose scene is gone.
        ClientBattleContext.NetworkConnector = null!;
    }

    /// <summary>
    /// Deletes the resumption data, so a battle left on purpose is not offered again.
    /// </summary>
    private void Quit(MainStartMode startMode) => ConnectorStateAdd(new CSBattleFinish(startMode, LogoutReason.None, needDeleteResumptionBattleInfo: true));

    private sealed class CSBattleRunWithoutServer : CSBattleState;

    /// <summary>While the scene loads, what the server sends waits in its queue.</summary>
    private sealed class CSBattleInitializeWaiter : CSBattleState
    {
        public override void OnNetworkEvent(NetworkEventType eventType) => RestoreOrFail(eventType, BattleStarter.StartFailedText);

        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
            // Pause and resume are not reported while the scene loads; CSBattleRun passes on every
            // event later.
            if (appEvent == ApplicationEvent.Quit)
                Connector.TellServer(appEvent);
        }
    }

    private sealed class CSAppointStartBattleReceiver : CSAbstractMessageWaiter<AppointStartMessage>
    {
        public override void OnApplicationEvent(ApplicationEvent appEvent) => ClientBattleContext.NetworkConnector.TellServer(appEvent);

        /// <summary>
        /// This limit also goes out with the request in SendRequest, so both use the same value for
        /// the mode.
        /// </summary>
        protected override int GetResponseTimeout() =>
            ClientBattleContext.IsPvE ? ClientConfiguration.AppointStartBattlePvETimeout : ClientConfiguration.AppointStartBattlePvPTimeout;

        protected override void SendRequest() => SendRequestMessageAsync(new ClientReadyToPlay(), GetResponseTimeout());

        protected override ConnectorStateErrors DoMessageReceived(AppointStartMessage answer)
        {
            // The battle ended before this client was ready. Its logic is not started, and the
            // error leads through ToFailed to the text that it is already over.
            if (answer.Status == AppointStartMessage.STATUS_BATTLE_IS_FINISHED)
                return ConnectorStateErrors.DeniedByBattleFinished;
            ClientBattleContext.LogicManager.AppointStartBattle(answer);
            return ConnectorStateErrors.Success;
        }

        /// <summary>
        /// Goes straight to the next state, without the step that the base class would put in
        /// between.
        /// </summary>
        protected override void ToCompleted() => ToCompletedImpl();

        protected override void ToCompletedImpl() => NetworkConnector.ConnectorStateNext(this, new CSBattleRun());

        protected override void ToFailed(ConnectorStateErrors error, AppointStartMessage? answer)
        {
            LogFailure(error);
            // A lost connection is no failed start. This state stays, the session is restored
            // above it, and ToRestartWaiting then takes up the wait again. The return keeps the
            // failure below from ending the battle.
            if (error is ConnectorStateErrors.ConnectionBroken or ConnectorStateErrors.InternetRestored)
            {
                NetworkConnector.ToSessionRestore(SessionRestoreReason.ConnectionBroken, ToRestartWaiting);
                return;
            }
            // No answer and a battle already over have texts of their own, the latter without
            // debug info because it is no fault. Other errors share the general text and carry
            // their code.
            var (text, info) = error switch
            {
                ConnectorStateErrors.RequestHasNotBeenSent or ConnectorStateErrors.ExpectedServerMessageWasNotReceived =>
                    (BattleErrorTexts.NoAnswer,
                        ExplanatoryDebugInfo.CSExpectedServerMessageWasNotReceived(EDIPInputStyle.ErrorOnly, typeof(AppointStartMessage))),
                ConnectorStateErrors.DeniedByBattleFinished => (BattleErrorTexts.AlreadyOver, null),
                _ => (BattleStarter.StartFailedText, ExplanatoryDebugInfo.CSError(EDIPInputStyle.ErrorOnly, error)),
            };
            NetworkConnector.ConnectorStateNext(this, new CSBattleStartingFailed(text, info, LogoutReason.AuthFailed));
        }
    }
}
