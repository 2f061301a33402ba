/*
 * Leads the client into a battle as a state machine: Update starts the step that belongs to
 * m_state, and the step's callback sets the next state. The path is map bundle, connection, login,
 * battle, clock and battle scene; without a server it goes from the bundle straight to the scene.
 * Errors of the steps meet in OnStepFailed, which starts over by Reconnect, spends an attempt in
 * ToIterationFailed or gives up in ToFailed. Network and application events can break into the
 * path from outside and use the same exits.
 */
using Errors = com.stonecrow.common.network.ConnectorStateErrors;

namespace com.stonecrow.vyr.scenes.battleloading;

/// <summary>The way into a battle: its map, then connection, login, the battle itself and the clock, if it has a server.</summary>
public sealed class CSBattleLogon : CSBattleState
{
    /// <summary>
    /// Created once and pushed again after each login, so they have to be closed before they are
    /// reused.
    /// </summary>
    private readonly CSAbstractBackground[] m_listeners = [new CSStartBattleCancellationNotificationWaiter(), new CSGiveClientLogWaiter(), new CSPingWaiter()];
    private States m_state;
    /// <summary>
    /// Name of the message the failed step was waiting for, or empty; ToFailed mentions it only
    /// when the answer did not come.
    /// </summary>
    private string m_specifyingError = "";
    private int m_numberConnectionAttempts;
    private LoginToBattleInfo m_info;

    /// <summary>
    /// The order counts: IsLoggedIn and the event handlers compare states with &lt; and &gt;, so a
    /// new state must stand at its place on the path.
    /// </summary>
    private enum States
    {
        LoadingAssetBundles, LoadingAssetBundlesWait, ConnectionSend, LoginToBattleSend,
        StartBattleNotificationWait, TimeSynchronization, BattleStartCompleted, Wait,
    }

    private bool IsLoggedIn => m_state > States.LoginToBattleSend;

    public override string StateToString() => $"{m_state} [{ClientBattleContext.ServerAddress}]";

    public override void OnEnd() => CloseListeners();

    public override void Update()
    {
        // The two waiting states have no case, so Update idles in them until a callback moves on.
        switch (m_state)
        {
            case States.LoadingAssetBundles:
                LoadMap();
                break;
            case States.ConnectionSend:
                Connect();
                break;
            case States.LoginToBattleSend:
                Begin(ClientBattleLoadingStatus.Login, new CSBattleLoginToBattle(OnLoggedIn, error => OnStepFailed(error, nameof(LoginToBattleAnswer))));
                break;
            case States.StartBattleNotificationWait:
                Begin(ClientBattleContext.IsPvE ? ClientBattleLoadingStatus.WaitServerThatCreatesBattle : ClientBattleLoadingStatus.WaitConnectionOtherPlayers,
                    new CSStartBattleNotificationReceiver(m_info, OnBattleReceived, error => OnStepFailed(error, nameof(StartBattleNotification))));
                break;
            case States.TimeSynchronization:
                Begin(ClientBattleLoadingStatus.TimeSynchronization,
                    new CSOnceOnlyTimeSynchronizer(true, () => m_state = States.BattleStartCompleted, error => OnStepFailed(error, "")));
                break;
            case States.BattleStartCompleted:
                SwitchToBattleScene();
                break;
        }
    }

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
        // A serialization error ends the logon at once. A ConnectionError is ignored up to
        // ConnectionSend, where the connecting step reports its own failures; after that the
        // internet check decides between a fresh start and a spent attempt.
        if (eventType == NetworkEventType.SerializationError)
            ToFailed(Errors.SerializationError);
        else if (eventType != NetworkEventType.ConnectionError)
            ToIterationFailed(Errors.Failed);
        else if (m_state > States.ConnectionSend)
            CheckInternet(Reconnect, () => ToIterationFailed(Errors.ConnectionBroken));
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent == ApplicationEvent.Resume)
        {
            // The map isn't skipped.
            if (m_state >= States.ConnectionSend)
                Reconnect();
            return;
        }
        // The logout has to go out before the disconnect below takes the connection away. Before
        // the login is confirmed there is nothing to log out from.
        if (IsLoggedIn)
            NetworkConnector.SendMessageLogoutRequest(appEvent == ApplicationEvent.Quit ? LogoutReason.Quit : LogoutReason.Pause);
        if (appEvent == ApplicationEvent.Pause)
            NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
    }

    /// <summary>
    /// The state changes only in the step's callbacks, so this relies on Update resting while a
    /// pushed step runs; otherwise the step would be pushed again.
    /// </summary>
    private void Begin(ClientBattleLoadingStatus status, AbstractConnectorState step)
    {
        ClientContext.LoadingStatus.SetState(status);
        Push(step);
    }

    private void LoadMap()
    {
        // Set before the bundle is requested: the next Update would otherwise request it again,
        // and a callback that came at once would have its state overwritten.
        m_state = States.LoadingAssetBundlesWait;
        ClientContext.LoadingStatus.SetState(ClientBattleLoadingStatus.LoadingAssetBundles);
        var name = BattleStartModeHelper.IsMapEditor ? "maps/" + ClientConfiguration.Instance.MapPath : ClientBattleContext.Description!.Mission.Map.File;
        ResourceMgr.Instance.LoadBundleAsync(MissionUtils.CorrectMapFilename(name, "data/"), bundle =>
        {
            ClientBattleContext.BattleResourcesLoader = new BattleResourcesLoaderFromAssetBundle(bundle);
            m_state = BattleStartModeHelper.IsWithServer ? States.ConnectionSend : States.BattleStartCompleted;
        }, _ => ToFailed(Errors.LoadingAssetBundlesFailed));
    }

    private void Connect()
    {
        m_numberConnectionAttempts++;
        // Reports the session as lost for the length of the attempt; OnLoggedIn reports it
        // restored.
        NetworkConnector.SendSessionEvent(SessionEventType.SessionRestorationFailed);
        Network.ResetNetwork();
        // Apart from a serialization error, which is final, each error becomes
        // ConnectionNotEstablished, so that OnStepFailed may allow another attempt.
        Begin(ClientBattleLoadingStatus.Connection, new CSEstablishConnection(
            ClientBattleContext.ServerAddress!, false, true, ClientConfiguration.EstablishConnectionAttemptCount,
            () => m_state = States.LoginToBattleSend,
            (error, _) => OnStepFailed(error == Errors.SerializationError ? error : Errors.ConnectionNotEstablished, "")));
    }

    private void OnLoggedIn(LoginToBattleInfo info)
    {
        (m_state, m_info) = (States.StartBattleNotificationWait, info);
        NetworkConnector.SendSessionEvent(SessionEventType.SessionRestored);
        // Reconnect leaves the listeners open, so they may still be there from an earlier login;
        // closing first keeps them from being pushed twice.
        CloseListeners();
        Array.ForEach(m_listeners, Push);
        SendEventHelper.TrySendDeferredEventMessages(Network);
    }

    private void OnBattleReceived()
    {
        m_state = States.TimeSynchronization;
        // The receiver has stored BattleInfo before this callback, so it isn't null here.
        if (ClientBattleContext.BattleInfo!.IsHalfControlled)
            ClientBattleContext.SetHalfcontrolledStartMode();
        ClientBattleContext.PassPointOfNoReturn();
    }

    private void SwitchToBattleScene()
    {
        // Keeps the next Update from switching the scene a second time.
        m_state = States.Wait;
        // A battle without a server comes here too, without ever having connected, so the network
        // may be null.
        ClientBattleContext.Network?.ResetBuffers();
        ClientContext.LoadingStatus.SetState(ClientBattleLoadingStatus.SetQuality);
        BattleQualitySetter.SetQuality();
        ClientContext.LoadingStatus.SetState(ClientBattleLoadingStatus.SwitchToBattleScene);
        // The scene is loaded from the window's callback, so the window exists before the change
        // begins.
        GUILoadingWindowHelper.PreCreateWindow(() => ApplicationUtils.LoadScene(VyrScene.Battle));
    }

    /// <summary>
    /// Sorts errors three ways. Returning internet or a resumed application starts over with a
    /// fresh count; the five connection and timeout errors cost an attempt; the rest, such as
    /// Denied or BadServerAnswer, end the logon.
    /// </summary>
    private void OnStepFailed(Errors error, string awaited)
    {
        m_specifyingError = awaited;
        if (error is Errors.InternetRestored or Errors.ApplicationEventResume)
            Reconnect();
        else if (error is Errors.Failed or Errors.ConnectionBroken or Errors.ConnectionNotEstablished or Errors.RequestHasNotBeenSent
            or Errors.ExpectedServerMessageWasNotReceived)
            ToIterationFailed(error);
        else
            ToFailed(error);
    }

    private void CloseListeners() => Array.ForEach(m_listeners, NetworkConnector.ConnectorStateClose);

    /// <summary>
    /// An interruption isn't a failed attempt, so the count goes back to 0. The map stays loaded,
    /// as the path resumes at the connection.
    /// </summary>
    private void Reconnect()
    {
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
        (m_state, m_numberConnectionAttempts) = (States.ConnectionSend, 0);
    }

    /// <summary>
    /// Connect has already counted the current attempt, and the count is kept here. With a
    /// BattleLogonAttemptCount of 3, failures 1 and 2 lead back to the connection and the third to
    /// ToFailed.
    /// </summary>
    private void ToIterationFailed(Errors error)
    {
        CloseListeners();
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.Immediately);
        // A match gets only one attempt: the others are waiting.
        if (ClientBattleContext.IsPvE && m_numberConnectionAttempts < ClientConfiguration.BattleLogonAttemptCount)
            m_state = States.ConnectionSend;
        else
            ToFailed(error);
    }

    private void ToFailed(Errors error)
    {
        // These three refusals explain themselves to the player, so they get no debug info and no
        // logout reason. A plain Denied isn't one of them.
        var isRefused = error is Errors.DeniedByExceptionOnServer or Errors.DeniedByBattleIdleTooLong or Errors.DeniedByBattleFinished;
        var isUnanswered = error == Errors.ExpectedServerMessageWasNotReceived;
        var message = $"Failed login to the battle (codeError={error}{(isUnanswered ? ", message=" + m_specifyingError : "")})";
        if (error is Errors.SerializationError or Errors.ConnectionBroken or Errors.ConnectionNotEstablished or Errors.RequestHasNotBeenSent or Errors.Denied
            or Errors.ExpectedServerMessageWasNotReceived or Errors.DeniedByBattleIdleTooLong or Errors.DeniedByBattleFinished)
            SCDebug.Warning(message);
        else
            SCDebug.Critical(message);
        // Without a server the default can't blame the connection, so a map that failed to load is
        // shown with the text about the record.
        var text = error switch
        {
            Errors.ExpectedServerMessageWasNotReceived => BattleErrorTexts.NoAnswer,
            Errors.DeniedByExceptionOnServer => BattleErrorTexts.ServerFault,
            Errors.DeniedByBattleIdleTooLong => BattleErrorTexts.IdleTooLong,
            Errors.DeniedByBattleFinished => BattleErrorTexts.AlreadyOver,
            _ => BattleStartModeHelper.IsWithServer ? BattleErrorTexts.NoConnection : BattleStarter.RecordFailedText,
        };
        var info = isRefused ? null
            : isUnanswered ? ExplanatoryDebugInfo.CSMessage(EDIPInputStyle.ErrorOnly, error, m_specifyingError)
            : ExplanatoryDebugInfo.CSError(EDIPInputStyle.ErrorOnly, error);
        // The server hears of the failure only if it knows this client and can still be reached. A
        // BadServerAnswer while waiting for the battle gives AuthFailed; Denied during login gives
        // None, because m_state is still LoginToBattleSend.
        Become(new CSBattleStartingFailed(text, info,
            IsLoggedIn && !isRefused && error != Errors.ConnectionBroken ? LogoutReason.AuthFailed : LogoutReason.None));
    }
}
