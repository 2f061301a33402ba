/*
 * Runs the logon as a state machine: each Update looks up the step for m_state in CurrentStep and
 * runs it. A step either sets m_state at once or pushes another connector state and leaves m_state
 * as it is until a callback sets it, which relies on Update not being called here in the meantime.
 * Waiters are background states that outlive single steps; AddWaiter and CloseWaiter keep track of
 * them by type. How application and network events are answered depends on how far m_state has
 * come.
 */
namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>
/// Takes the player from the start of the logon scene to the main scene. Most steps put a state on top of this one,
/// whose callback names the next step. Every failure ends in one of the exits: see <see cref="OnFailed"/>.
/// </summary>
public partial class CSMainLogonManager(ClientLogonNetworkConnector connector) : AbstractConnectorState
{
    /// <summary>
    /// Keyed by the waiter's own runtime type, which is what CloseWaiter has to be given.
    /// </summary>
    private readonly Dictionary<Type, CSAbstractBackground> m_waiters = [];
    private States m_state = States.Start;
    private List<NetworkAddress> m_privateServerAddress = [];
    private SocialProfileExt? m_socialProfile;
    private PluginSettings m_pluginSettings = new();
    /// <summary>
    /// Null until StartPass makes one for the pass; the receivers that need it come after that.
    /// </summary>
    private AuthorizationCache m_authorizationCache = null!;
    /// <summary>
    /// Null until the callback in ReceiveUserConfiguration sets it, one step before Localization
    /// reads it.
    /// </summary>
    private VyrLocale m_locale = null!;

    /// <summary>In the order of the walk, which the rules for events and restarts rely on.</summary>
    public enum States
    {
        Start = 1,
        WaitGsAuditFile,
        WaitGsHotfixFile,
        WaitGsConfigFile,
        CgPlay = 7,
        WaitMagicalWindowTouch,
        /// <summary>
        /// Entered after CheckAccountExist, yet numbered 10, so comparisons of m_state place it
        /// before the sign-in.
        /// </summary>
        SelectFraction = 10,
        SignInToSocialProfile = 12,
        GetServerList,
        SelectServerLogin,
        GetPrivateServerAddress,
        ConnectToPrivateServer,
        CheckAccountExist,
        Registration,
        Login,
        PinCode,
        SendSystemEvent,
        ReceiveDeviceQuality,
        ReceiveGeneralConfiguration,
        CheckToNeedGoToUpdateClient,
        LoadBattleBaseDictionary,
        LoadSharedBaseDictionary,
        LoadBaseDictionary,
        OnlineProfile = 29,
        ReceiveChangeEntities,
        ReceiveUserConfiguration,
        Localization,
        TimeSynchronization,
        LoginToChat = 35,
        Completed,
        /// <summary>
        /// Follows Completed as 37, and Retry comes out as 38, so both pass a test for m_state
        /// &gt;= Completed.
        /// </summary>
        Closed,

        /// <summary>The player is being asked whether a download shall be tried again.</summary>
        Retry,
    }

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    /// <summary>The faction that the signed-in account has on the chosen server, as far as this machine knows; else 0.</summary>
    public static int GetFractionId() => Utils.GetUserLocalData(Keys.FractionId, 0);

    public override string StateToString() => ClientMainContext.ServerAddress is { } address ? $"{m_state} [{address}]" : m_state.ToString();

    /// <summary>
    /// An address left from an earlier connection would otherwise show in StateToString until
    /// OnConnected sets the new one.
    /// </summary>
    public override void OnStart() => ClientMainContext.ServerAddress = null;

    public override void Update()
    {
        try
        {
            CurrentStep()?.Invoke();
        }
        catch (Exception error)
        {
            // Covers what a step does before it returns; a callback that a pushed state calls
            // later runs outside this try.
            SCDebug.Exception(error);
            TryReconnection(ConnectorStateErrors.Failed, GeneralFailureText, GUIDialogWindowType.Error);
        }
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        // True from 30 on: a pause in OnlineProfile, 29, disconnects without a logout request,
        // while one in LoginToChat, 35, sends the request first.
        var isOnline = m_state >= States.ReceiveChangeEntities;
        switch (appEvent)
        {
            case ApplicationEvent.Pause when m_state < States.Completed:
                if (isOnline)
                    connector.SendMessageLogoutRequest(LogoutReason.Pause);
                connector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
                break;
            case ApplicationEvent.Resume when m_state < States.Closed:
                ToReconnection();
                break;
            case ApplicationEvent.Quit when isOnline:
                connector.SendMessageLogoutRequest(LogoutReason.Quit);
                break;
        }
    }

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
        // The remaining kinds of event are ignored until Completed, while steps are still running;
        // from there on they count as a failure.
        if (eventType == NetworkEventType.SerializationError)
            ToFailed(ConnectorStateErrors.SerializationError, GeneralFailureText, GUIDialogWindowType.Error);
        else if (eventType == NetworkEventType.ConnectionError)
            CheckInternet(ToReconnection, () => TryReconnection(ConnectorStateErrors.ConnectionBroken, ConnectionLostText, GUIDialogWindowType.Warning));
        else if (m_state >= States.Completed)
            ToFailed(ConnectorStateErrors.Failed, GeneralFailureText, GUIDialogWindowType.Error);
    }

    private static void Report(ClientMainLoadingStatus status) => ClientContext.LoadingStatus.SetState(status);

    /// <summary>
    /// A new state needs an arm here, since a value without one gives null and Update then does
    /// nothing, as in Closed and Retry. The lambdas build their receivers only when invoked, so
    /// they read values such as BattleBaseDictionaryInfo after the earlier steps have run.
    /// </summary>
    private Action? CurrentStep() => m_state switch
    {
        States.Start => Start,
        States.WaitGsAuditFile => LoadAuditFile,
        States.WaitGsHotfixFile => LoadHotfixFile,
        States.WaitGsConfigFile => LoadConfigFile,
        States.CgPlay => PlayIntro,
        States.WaitMagicalWindowTouch => ChooseLogin,
        States.SignInToSocialProfile => SignIn,
        States.GetServerList => GetServerList,
        States.SelectServerLogin => SelectServer,
        States.GetPrivateServerAddress => GetPrivateServerAddress,
        States.ConnectToPrivateServer => ConnectToPrivateServer,
        States.CheckAccountExist => JudgeAccount,
        States.SelectFraction => SelectFraction,
        States.Registration => Register,
        States.Login => Login,
        States.PinCode => () => Run(ClientMainLoadingStatus.PinCodeActivation, new CSMainPinCodeActivation(Then(States.SendSystemEvent), OnPinFailed)),
        States.SendSystemEvent => SendSystemEvent,
        States.ReceiveDeviceQuality => () => Run(
            ClientMainLoadingStatus.SetQuality, new CSDeviceQualityConfigurationReceiver(Then(States.ReceiveGeneralConfiguration), OnFailed)),
        States.ReceiveGeneralConfiguration => () => Run(
            ClientMainLoadingStatus.ReceiveGeneralConfiguration,
            new CSMainGeneralConfigurationReceiver(m_authorizationCache, Then(States.CheckToNeedGoToUpdateClient), OnFailed)),
        States.CheckToNeedGoToUpdateClient => CheckForUpdate,
        States.LoadBattleBaseDictionary => () => Run(
            ClientMainLoadingStatus.LoadBattleBaseDictionary,
            new CSMainBattleBaseDictionaryReceiver(
                ClientContext.BattleBaseDictionaryInfo!, m_authorizationCache, Then(States.LoadSharedBaseDictionary), OnFailed)),
        States.LoadSharedBaseDictionary => () => Run(
            ClientMainLoadingStatus.LoadSharedBaseDictionary,
            new CSMainSharedBaseDictionaryReceiver(ClientContext.SharedBaseDictionaryInfo!, m_authorizationCache, Then(States.LoadBaseDictionary), OnFailed)),
        States.LoadBaseDictionary => LoadBaseDictionary,
        States.OnlineProfile => GoOnline,
        States.ReceiveChangeEntities => () => Run(
            ClientMainLoadingStatus.ReceiveChangeEntities,
            new CSMainChangeEntitiesReceiver(m_authorizationCache, Then(States.ReceiveUserConfiguration), OnFailed)),
        States.ReceiveUserConfiguration => ReceiveUserConfiguration,
        States.Localization => () => Run(ClientMainLoadingStatus.Localization, new CSMainLocalization(m_locale, Then(States.TimeSynchronization), OnFailed)),
        States.TimeSynchronization => () => Run(
            ClientMainLoadingStatus.TimeSynchronization, new CSOnceOnlyTimeSynchronizer(true, Then(States.LoginToChat), OnFailed)),
        States.LoginToChat => () => Run(ClientMainLoadingStatus.LoginToChat, new CSMainLoginToChat(Then(States.Completed), OnFailed)),
        States.Completed => HandOver,
        _ => null,
    };

    /// <summary>
    /// The assignment happens when the callback is called, not when the step starts, so a step cut
    /// short leaves m_state where it was.
    /// </summary>
    private Action Then(States next) => () => m_state = next;

    private void Run(ClientMainLoadingStatus status, AbstractConnectorState state)
    {
        Report(status);
        Push(state);
    }

    /// <summary>There is one waiter of a kind at a time.</summary>
    private void AddWaiter(CSAbstractBackground waiter)
    {
        // Otherwise a step that runs again in a later pass would replace the entry and leave
        // CloseWaiter no way to reach the old waiter.
        CloseWaiter(waiter.GetType());
        Push(m_waiters[waiter.GetType()] = waiter);
    }

    private void CloseWaiter(Type kind)
    {
        // A kind that isn't there is passed over, so callers needn't know whether the waiter was
        // added.
        if (m_waiters.Remove(kind, out var waiter))
            connector.ConnectorStateClose(waiter);
    }

    private void Start()
    {
        ClientContext.LoadingStatus.Start(ClientMainLoadingStatus.Start);
        // StartPass sets it again after the sign-in. The retry count isn't reset here, so tries
        // already used stay used.
        m_socialProfile = null;
        m_state = States.WaitGsAuditFile;
    }
}
