/*
 * Provides the base of the connectors to a battle's server, and the states that lead out of a
 * battle. An unreadable message or a cancellation by the server leads to CSBattleStartingFailed,
 * which shows a text and, once that is answered, gives way to CSBattleFinish; ToReloading adds
 * this last state directly. CSBattleFinish stops the logic, disconnects and loads the logout
 * scene, going from BattleStop through WaitStop to Closed. The last two states do their work in
 * Update(), which is called again and again.
 */
namespace com.stonecrow.vyr.scenes.battle.network;

/// <summary>The texts that tell why a battle can't go on.</summary>
internal static class BattleErrorTexts
{
    public const int ServerFault = 1902, Retry = 1913, NoConnection = 1917, IdleTooLong = 1923, TooLong = 1924, NoAnswer = 1926;
    public const int OtherDevice = 1956, StayInGame = 1985, AlreadyOver = 2268, Broken = 301000;
}

/// <summary>What the loading scene and the battle scene share of talking to the battle's server, and of leaving it.</summary>
public abstract class AbstractClientBattleNetworkConnector : AbstractClientNetworkConnector
{
    public override ServerType ServerType => ServerType.Battle;

    public override Network? Network => ClientBattleContext.Network;

    public override bool IsApplicationEventAllowed => BattleStartModeHelper.IsWithServer;

    public override int SendMessageTimeout => ClientConfiguration.BattleSendMessageTimeout;

    public override int ReceiveMessageTimeout => ClientBattleContext.NetworkConfiguration.ReceiveMessageTimeout;

    /// <summary>
    /// The shorter time wins, so inactivity can only tighten the usual limit: 30 and 10 give 10, 5
    /// and 10 give 5.
    /// </summary>
    public override int ReceiveMessageTimeoutInactivity => Math.Min(ReceiveMessageTimeout, ClientConfiguration.ResponseTimeoutInactivity);

    public override int LongReceiveMessageTimeout => ClientConfiguration.LongResponseTimeout;

    public override void SendMessageLogoutRequest(LogoutReason reason) =>
        Network?.SendMessageUnreliable(new BattleLogoutRequest { Reason = (int)reason }, ClientConfiguration.SyncSendRequestTimeout);

    /// <summary>
    /// The resumption info is kept here, unlike after a failed start, where it is deleted.
    /// </summary>
    public override void ToReloading(LogoutReason reason) =>
        ConnectorStateAdd(new CSBattleFinish(MainStartMode.FromFailedBattle, reason, needDeleteResumptionBattleInfo: false));

    /// <summary>For states that go on while the program is paused.</summary>
    internal void TellServer(ApplicationEvent appEvent)
    {
        // Whatever is neither pause nor resume counts as quitting, so a new kind of event would
        // send a logout.
        if (appEvent == ApplicationEvent.Pause)
            SendMessageClientPausedNotification();
        else if (appEvent == ApplicationEvent.Resume)
            SendMessageClientResumeNotification();
        else
            SendMessageLogoutRequest(LogoutReason.Quit);
    }

    protected void BindResources()
    {
        if (!ClientContext.ResourceManager.IsAlive(out var resources))
            return;
        // The manager is bound to this connector only when there is a server; otherwise it is
        // unbound.
        if (BattleStartModeHelper.IsWithServer)
            resources.Initialize(this);
        else
            resources.Deinitialize();
    }
}

/// <summary>Hears nothing and does nothing, unless it says otherwise.</summary>
public abstract class CSBattleState : AbstractConnectorState
{
    /// <summary>
    /// The cast demands that these states run under a battle connector; under another kind it
    /// throws.
    /// </summary>
    protected AbstractClientBattleNetworkConnector Connector => (AbstractClientBattleNetworkConnector)NetworkConnector;

    public override string StateToString() => "Wait";

    public override void Update()
    {
    }

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
    }

    protected void Become(AbstractConnectorState next) => NetworkConnector.ConnectorStateNext(this, next);

    /// <summary>What can't be read now can't be read after a restore either.</summary>
    protected void RestoreOrFail(NetworkEventType eventType, int textId)
    {
        // The text is used only in this case; other events go to session restore with a reason
        // converted from the event.
        if (eventType == NetworkEventType.SerializationError)
            Become(new CSBattleStartingFailed(
                textId, ExplanatoryDebugInfo.CSError(EDIPInputStyle.ErrorOnly, ConnectorStateErrors.SerializationError), LogoutReason.Exception));
        else
            NetworkConnector.ToSessionRestore(SessionRestoreStatusConverter.ConvertToSessionRestoreReason(eventType), null);
    }
}

/// <summary>Until the battle runs, the server may call it off.</summary>
public sealed class CSStartBattleCancellationNotificationWaiter : CSAbstractBackground
{
    public override void OnStart() => Network.MessageDispatcher.Register(MessageHelper.GetMessageType<StartBattleCancellationNotification>(), OnCancelled);

    /// <summary>
    /// Takes off the handler set in OnStart, so that a cancellation can't break in once this state
    /// is over.
    /// </summary>
    public override void OnEnd() => SafeUnregister(OnCancelled);

    /// <summary>
    /// LogoutReason.None travels on to CSBattleFinish, which then sends no logout request.
    /// </summary>
    private void OnCancelled(Message message) =>
        NetworkConnector.ConnectorStateNext(this, new CSBattleStartingFailed(BattleStarter.StartFailedText, null, LogoutReason.None));
}

/// <summary>Tells the player, and then leaves for a new logon.</summary>
public sealed class CSBattleStartingFailed(string errorText, ExplanatoryDebugInfo? debugInfo, LogoutReason logoutReason) : CSBattleState
{
    private bool m_isShown;

    public CSBattleStartingFailed(int textId, ExplanatoryDebugInfo? debugInfo, LogoutReason logoutReason) : this(Texts.Get(textId), debugInfo, logoutReason)
    {
    }

    public override void Update()
    {
        // Update() keeps coming while the window is open, and the flag holds it to one window.
        if (m_isShown)
            return;
        m_isShown = true;
        NetworkConnector.DialogWindow.ShowNetworkMessage(DebugUtils.FormatDebugInfo(errorText, debugInfo),
            _ => Become(new CSBattleFinish(MainStartMode.FromFailedBattle, logoutReason, needDeleteResumptionBattleInfo: true)));
    }
}

/// <summary>Stops the battle, takes leave of its server, and goes on behind the loading window.</summary>
public sealed class CSBattleFinish(MainStartMode mainStartMode, LogoutReason logoutReason, bool needDeleteResumptionBattleInfo) : CSBattleState
{
    private const int WindowTimeout = 10_000;

    private States m_state;
    private long m_startWaitingTime;

    /// <summary>
    /// BattleStop has to stay first: m_state gets no starting value and so begins at 0.
    /// </summary>
    private enum States { BattleStop, WaitStop, Closed }

    public override string StateToString() => m_state.ToString();

    public override void OnStart()
    {
        if (needDeleteResumptionBattleInfo)
            ResumptionBattleInfoUtils.Delete();
    }

    public override void Update()
    {
        // The first Update() leaves the battle; later ones only watch the clock, in case the
        // loading window doesn't call back. A wait begun at 5000 ms still goes on at 15000 and
        // ends at 15001.
        if (m_state == States.BattleStop)
            Leave();
        else if (m_state == States.WaitStop && Utils.GetMilliTicks() - m_startWaitingTime > WindowTimeout)
        {
            SCDebug.Error("Delay lasted too long!");
            SwitchScene();
        }
    }

    /// <summary>
    /// Must run after Leave() has settled IsLogoutToLogonScene, which outranks the replay.
    /// </summary>
    private static void StartLoadingStatus()
    {
        if (ClientBattleContext.IsLogoutToLogonScene)
            ClientContext.LoadingStatus.Start(ClientRelogonLoadingStatus.SwitchToLogonScene);
        else if (BattleStartModeHelper.IsReplay)
            ClientContext.LoadingStatus.Start(ClientReturnFromBattleReplayStatus.SwitchToMainScene);
        else
            ClientContext.LoadingStatus.Start(ClientReturnFromBattleLoadingStatus.SwitchToMainScene);
    }

    /// <summary>
    /// The state changes before all else because SwitchScene() may set Closed within this call, and
    /// a later change to WaitStop would undo that.
    /// </summary>
    private void Leave()
    {
        (m_state, m_startWaitingTime) = (States.WaitStop, Utils.GetMilliTicks());
        ClientMainContext.StartMode = mainStartMode;
        // Or-ing keeps a request for the logon scene that was made earlier; a failed battle adds
        // one, and no mode takes it back.
        ClientBattleContext.IsLogoutToLogonScene |= mainStartMode == MainStartMode.FromFailedBattle;
        if (ClientBattleContext.LogicManager != null)
            ClientBattleContext.LogicManager.LogicStop(isWin: false);
        // Has to precede the disconnect, which ends the connection that carries it.
        if (logoutReason != LogoutReason.None && BattleStartModeHelper.IsWithServer)
            Network.SendMessageAsync(new BattleLogoutRequest { Reason = (int)logoutReason });
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
        StartLoadingStatus();
        // A battle that hasn't run yet is left at once, without the loading window.
        if (ClientBattleContext.BattleState is BattleState.None or BattleState.WaitRun)
        {
            SwitchScene();
            return;
        }
        AudioHelper.StopMusic();
        NetworkConnector.CreateLoadingWindow(Cover);
    }

    private void Cover(GUILoadingWindow window)
    {
        NetworkConnector.WindowManager.CloseAll();
        window.ShowCommon(smoothly: true, ShowTipStyle.Disable,
            ClientBattleContext.ProgressCalculator = new MainLoadingWindowProgressCalculator(), SwitchScene);
    }

    /// <summary>
    /// The loading window and the timeout can both end here; Closed makes sure that the scene is
    /// loaded once.
    /// </summary>
    private void SwitchScene()
    {
        if (m_state == States.Closed)
            return;
        m_state = States.Closed;
        ApplicationUtils.LoadScene(VyrScene.BattleLogout);
    }
}
