/*
 * Runs the main scene's side of the server session as a stack of connector states. OnCreated takes
 * over from the logon or the battle and registers the connector in ClientMainContext;
 * OnFirstUpdate then picks the first state by StartMode. The nested states reach the connector
 * through the static Current, so they depend on that registration. Commands are gated by
 * CanSendCommonamd, which closes for a restore or relogin and opens again in GoOnWith. In a warm
 * scene the three lifecycle methods do nothing. MainNetworkHelper beside it sends single messages
 * and drops some of them once a battle is matched.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>Drives the session that the logon opened, for as long as the main scene stands. The connection outlives it.</summary>
public sealed partial class ClientMainNetworkConnector : AbstractClientMainNetworkConnector
{
    private const int ConnectionLostText = 1900, ErrorText = 1902, NoAnswerText = 1926;

    private static readonly int[] silentMessages =
    [
        MessageTypes.PROFILE_CHANGE_STATE_LIST, MessageTypes.PROFILE_CHANGE_STATE, MessageTypes.PROFILE_STATISTICS_ANSWER,
        MessageTypes.CLIENT_UNLOCK_NOTIFICATION,
    ];

    /// <summary>
    /// Only half of the condition: the getter of CanSendCommonamd also asks the network for its
    /// session status.
    /// </summary>
    private bool m_canSendCommon;

    /// <summary>The server has unlocked the screen, or the session is over.</summary>
    public event Action<bool>? OnCSRunChangeState;

    public bool IsCSRunned { get; private set; }

    /// <summary>The server would answer a command now.</summary>
    public bool CanSendCommonamd
    {
        // Without a Network the comparison is with null and gives false. The enum is written with
        // its namespace because the connector has a SessionStatus member of its own, which would
        // hide it.
        get => m_canSendCommon && Network?.GetSessionStatus() == com.stonecrow.common.network.SessionStatus.Restored;
        set
        {
            m_canSendCommon = value;
            SCDebug.TraceInfo("m_canSendCommon=" + value);
        }
    }

    public override bool IsApplicationEventAllowed => !ClientMainContext.IsWarm;
    public override GUIWindowManager WindowManager => Screen.WindowManager;
    public override GUIWaitingWindow WaitingWindow => Screen.WaitingWindow;
    public override GUIDialogWindow DialogWindow => Screen.DialogWindow;
    public override ServerType ServerType => ServerType.Main;
    public override Network? Network => ClientMainContext.Network;

    private static MainScreen Screen => ClientMainContext.Screen;
    /// <summary>
    /// Null until the end of OnCreated and again after OnDestroyed, so the static helpers below may
    /// run only in between.
    /// </summary>
    private static ClientMainNetworkConnector Current => ClientMainContext.NetworkConnector;
    /// <summary>
    /// The battle's id goes first; the one in ClientContext serves when there is no battle
    /// identifier or its id is null.
    /// </summary>
    private static string SessionId => ClientBattleContext.Identifier?.SessionId ?? ClientContext.SessionId;

    public override void CreateLoadingWindow(Action<GUILoadingWindow> onCreated) =>
        GUILoadingWindowHelper.CreateLoadingWindow(Screen.GUIDispatcher.GUIRoot, onCreated);

    /// <summary>The battle's context has to be prepared.</summary>
    public void GoToBattle(bool isReplay) => ConnectorStateAdd(new CSMainGoToBattle(isReplay));

    /// <summary>
    /// Expected only while CSMainRun is the active state. The assert names the state found instead.
    /// </summary>
    public void ChangeProfile(PublicProfile profile)
    {
        SCDebug.Assert(ActiveConnectorState is CSMainRun, ActiveConnectorState.ToStringNullable());
        ConnectorStateAdd(new CSMainChangeProfile(profile));
    }

    public override void ToSessionRestore(SessionRestoreReason reason, Action? onCompleted)
    {
        if (ClientContext.ReconnectDebugOpen)
        {
            var report = $"ClientMainNetworkConnector.ToSessionRestore, reason={reason}, ProfileId={ClientContext.ActiveProfile?.Profile.Id}";
            SCDebug.Warning(report);
            CrashReporter.ReportException("Test", report, Environment.StackTrace);
        }
        // Closed before the state is added, so that no command passes the gate during the restore.
        // The callback goes to the restore state, which lets a caller such as CSMainReadyToAct
        // resume its own work.
        CanSendCommonamd = false;
        ConnectorStateAdd(new CSMainSessionRestore(reason, onCompleted));
    }

    /// <summary>
    /// Adds the relogin on top of whatever is active, whereas the static Relogin puts it in the
    /// place of a given state.
    /// </summary>
    public override void ToReloading(LogoutReason reason)
    {
        CanSendCommonamd = false;
        ConnectorStateAdd(new CSMainRelogin(reason));
    }

    public void LogoutAndQuit(LogoutReason reason) => ConnectorStateAdd(new CSMainQuit(reason));

    /// <summary>
    /// The relogin hangs on the window's callback: until that runs, the session stays as it is.
    /// </summary>
    public void ShowInformationWindowAndRelogin(string text, ExplanatoryDebugInfo? debugInfo, GUIDialogWindowType dialogType, LogoutReason logoutReason)
    {
        SCDebug.Warning("ShowInformationWindowAndRelogin::logoutReason=" + logoutReason);
        ConnectorStateAdd(new CSShowInformationWindow(text, debugInfo, dialogType, () => ToReloading(logoutReason)));
    }

    /// <summary>
    /// Hands over from the last scene. Any start other than a cold one counts as coming from a
    /// battle, a failed one included. Registration comes last but has to be done before
    /// OnFirstUpdate, whose first state may finish in its OnStart and then needs Current.
    /// </summary>
    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        var isCold = ClientMainContext.StartMode == MainStartMode.Cold;
        // A cold start finds the session already opened by the logon, so its status is set here
        // and not awaited.
        if (isCold)
            SessionStatus = SessionEventType.SessionRestored;
        base.OnCreated();
        if (isCold)
            LeaveLogon();
        else
            LeaveBattle();
        // Two connectors must not overlap: the previous one clears this reference in its
        // OnDestroyed.
        SCDebug.AssertIsNull(ClientMainContext.NetworkConnector);
        ClientMainContext.NetworkConnector = this;
    }

    protected override void OnFirstUpdate()
    {
        if (ClientMainContext.IsWarm)
            return;
        base.OnFirstUpdate();
        // UnionWith adds to the types already in the dispatcher's set, and repeating it after a
        // later return to this scene changes nothing.
        Network!.MessageDispatcher.SilentMessageTypes.UnionWith(silentMessages);
        // Counterpart of the Deinitialize in LeaveBattle, which has run by now if the player came
        // from a battle.
        ClientContext.ResourceManager!.Initialize(this);
        // Has to stand before the switch below, whose last arm would take this mode for a replay.
        if (ClientMainContext.StartMode == MainStartMode.FromFailedBattle)
        {
            SCDebug.Error("StartMode == FromFailedBattle is not allowed in the main scene");
            ToReloading(LogoutReason.Error);
            return;
        }
        ConnectorStateAdd(ClientMainContext.StartMode switch
        {
            MainStartMode.Cold => new CSMainEnsureCacheStuffing(),
            MainStartMode.FromBattle => new CSMainReturnFromBattle(),
            _ => new CSMainReturnFromBattleReplay(),
        });
        // Added after the first state, so both waiters lie above it.
        ConnectorStateAdd(new CSMainGoToReloginWaiter(true));
        ConnectorStateAdd(new CSGiveClientLogWaiter());
        GC.Collect();
        AudioHelper.PlayMainMenuMusic();
        CreateLoadingWindow(FadeOut);
    }

    protected override void OnDestroyed()
    {
        if (ClientMainContext.IsWarm)
            return;
        // Drops the subscribers before the teardown, so none is called during it or kept alive by
        // the event.
        OnCSRunChangeState = null;
        base.OnDestroyed();
        // Cleared after base.OnDestroyed, so that whatever ends there can still use Current.
        ClientMainContext.NetworkConnector = null;
    }

    private static void LeaveLogon()
    {
        ClientLogonContext.LeaveScene();
        ClientContext.LoadingStatus.SetState(ClientMainLoadingStatus.MainSceneAwake);
        SaveApplicationLastStatus(ApplicationLastStatusType.Resumed);
    }

    private static void LeaveBattle()
    {
        ClientContext.ResourceManager!.Deinitialize();
        ClientBattleLoadingContext.LeaveScene();
        ClientBattleContext.Clear();
        // A replay has its own enum of loading steps. FromFailedBattle takes the other branch,
        // together with FromBattle.
        if (ClientMainContext.StartMode == MainStartMode.FromBattleReplay)
            ClientContext.LoadingStatus.SetState(ClientReturnFromBattleReplayStatus.MainSceneAwake);
        else
            ClientContext.LoadingStatus.SetState(ClientReturnFromBattleLoadingStatus.MainSceneAwake);
    }

    /// <summary>The picture that the last scene ended with gives way to this one, as soon as its first page is there.</summary>
    private static void FadeOut(GUILoadingWindow window)
    {
        // No window, nothing to fade: the scene then shows without a transition.
        if (window == null)
            return;
        // After a logon the tip already on the picture is kept; after a battle or replay none is
        // shown.
        var tip = ClientMainContext.StartMode == MainStartMode.Cold ? ShowTipStyle.ShowPrev : ShowTipStyle.Disable;
        window.ShowCommon(false, tip, new MainLoadingWindowProgressCalculator(), window.Hide);
    }

    /// <summary>
    /// Everything other than Pause and Resume is sent as a logout with the reason Quit. A new kind
    /// of ApplicationEvent needs a branch of its own here, or it would log the player out.
    /// </summary>
    private static void TellServer(ApplicationEvent appEvent)
    {
        if (appEvent == ApplicationEvent.Pause)
            Current.SendMessageClientPausedNotification();
        else if (appEvent == ApplicationEvent.Resume)
            Current.SendMessageClientResumeNotification();
        else
            Current.SendMessageLogoutRequest(LogoutReason.Quit);
    }

    private static void Relogin(AbstractConnectorState state, LogoutReason reason) => Current.ConnectorStateNext(state, new CSMainRelogin(reason));

    /// <summary>The state stays below the window, so that those in the background do too.</summary>
    private static void ExplainAndRelogin(AbstractConnectorState state, int textId, ExplanatoryDebugInfo info, GUIDialogWindowType type, LogoutReason reason) =>
        Current.ConnectorStateAdd(new CSShowInformationWindow(Texts.Get(textId), info, type, () => Relogin(state, reason)));

    private static ExplanatoryDebugInfo Explain(ConnectorStateErrors error) => ExplanatoryDebugInfo.CSError(EDIPInputStyle.ErrorOnly, error);

    private static ExplanatoryDebugInfo ExplainMissing<TMessage>() =>
        ExplanatoryDebugInfo.CSExpectedServerMessageWasNotReceived(EDIPInputStyle.ErrorOnly, typeof(TMessage));

    /// <summary>
    /// Returns Failed for the caller to carry on with, so an unexpected error still reaches a
    /// window and a relogin.
    /// </summary>
    private static ConnectorStateErrors Illegal(ConnectorStateErrors error)
    {
        SCDebug.Error("Illegal error", new ClientEventPairList { { CEParamNameS.Error, error } });
        return ConnectorStateErrors.Failed;
    }

    private static void LogFailure(string text, bool isWarning)
    {
        if (isWarning)
            SCDebug.Warning(text);
        else
            SCDebug.Error(text);
    }

    /// <summary>A state that waits for others, and may show a waiting window until it ends.</summary>
    private abstract class CSMainState : AbstractConnectorState
    {
        /// <summary>
        /// Null while no window of this state is open. A second ShowWaitingWindow would overwrite
        /// the handle, so close the first window before.
        /// </summary>
        protected IGUIManagedWindowHandle? m_waitingWindowHandle;

        public override string StateToString() => "Wait";

        /// <summary>
        /// A state that overrides this has to call it, or its waiting window stays on the screen.
        /// </summary>
        public override void OnEnd() => CloseWaitingWindow();

        public override void Update()
        {
        }

        public override void OnNetworkEvent(NetworkEventType eventType)
        {
        }

        public override void OnApplicationEvent(ApplicationEvent appEvent) => TellServer(appEvent);

        protected void ShowWaitingWindow(GUIWaitingWindowOptions options, GUIManagedWindowDepth depth) =>
            m_waitingWindowHandle = NetworkConnector.WaitingWindow.Show(null, options, depth, 0);

        /// <summary>
        /// May be called repeatedly: ToFailed does so early and OnEnd once more. The pattern skips
        /// a null handle as well as a window that was closed elsewhere.
        /// </summary>
        protected void CloseWaitingWindow()
        {
            if (m_waitingWindowHandle is { State: not GUIManagedWindowState.Closed })
                NetworkConnector.WaitingWindow.Close(m_waitingWindowHandle);
            m_waitingWindowHandle = null;
        }

        /// <summary>The server is ready: commands may be sent from here on.</summary>
        protected void GoOnWith(AbstractConnectorState next)
        {
            NetworkConnector.ConnectorStateNext(this, next);
            // Raised after the change of state. It goes through Current because the flag belongs
            // to ClientMainNetworkConnector and not to the type of NetworkConnector that the base
            // state offers.
            Current.CanSendCommonamd = true;
        }
    }
}

/// <summary>Requests that make no sense once the player is on the way into a battle: they are dropped then.</summary>
public static class MainNetworkHelper
{
    private static bool IsMatched => ClientMainContext.Screen.GUIDispatcher.StrategicMapWindow.MatchedToBattle;

    /// <summary>
    /// The message is dropped silently; a caller that must know has to check for itself.
    /// </summary>
    public static void SendMessageAsyncWithMatchingCheck(Message message)
    {
        if (!IsMatched)
            ClientMainContext.Network.SendMessageAsync(message);
    }

    /// <summary>
    /// While matched it returns 0 and registers nothing, so neither action will be called. Don't
    /// leave a window waiting on one of them.
    /// </summary>
    public static int AddMessageWaiterWithMatchingCheck(int waitMessageType, MessageWaiterOptions options, Action<Message> successAction, Action? failAction) =>
        IsMatched ? 0 : ClientMainContext.Screen.MessageWaiter.AddWaiter(waitMessageType, options, successAction, failAction);

    /// <summary>
    /// Here the 0 also means that sendMessage has not gone out.
    /// </summary>
    public static int AddMessageWaiterWithMatchingCheck(
        Message sendMessage, int waitMessageType, MessageWaiterOptions options, Action<Message> successAction, Action? failAction) =>
        IsMatched ? 0 : ClientMainContext.Screen.MessageWaiter.AddWaiter(sendMessage, waitMessageType, options, successAction, failAction);

    /// <summary>The player has seen a notification: the server may send the next one.</summary>
    public static void AnswerNotification() => Answer(new NotificationAnswer());

    /// <summary>The same for a window with buttons.</summary>
    public static void AnswerTextMessage(int buttonUid) => Answer(new TextMessageAnswer { ButtonUid = buttonUid });

    /// <summary>
    /// Answers skip the matching check, so they go out even on the way into a battle. The pending
    /// notification is forgotten first, so that it no longer counts as unanswered once the reply is
    /// under way.
    /// </summary>
    private static void Answer(Message answer)
    {
        UnansweredNotification.Forget();
        ClientMainContext.Network.SendMessageAsync(answer);
    }
}
