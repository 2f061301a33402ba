/*
 * Ties the reports of the connection and of the program to the stack of states. The connection's
 * threads just note their worst event under a lock; OnUpdate takes it on the main thread, marks
 * the session as broken and hands the event to the topmost state before calling Update. Pause,
 * resume and quit go through SendApplicationEvent, which deals with a pending network event first,
 * then tells the state and last the subscribers. OnCreated enters the connector in ClientContext,
 * OnFirstUpdate starts listening, and OnDestroyed undoes this and ends the states.
 */
namespace com.stonecrow.ember.network;

/// <summary>
/// Runs the connection of a scene as a stack of states, of which the topmost one works: once a frame, and
/// whenever the connection or the program reports something. Main thread only. Times are milliseconds.
/// </summary>
public abstract partial class AbstractClientNetworkConnector : SceneComponent, INetworkConnector
{
    private const string ReturnBackText = "ReturnBack";
    /// <summary>
    /// What LastSocketErrorCode gives until a first event has been noted; after that a code stays
    /// until a new event replaces it.
    /// </summary>
    private const int NoSocketError = -999;

    private readonly Lock m_networkErrorLockObject = new();
    private NetworkEventType m_networkEventType;
    private int m_socketErrorCode = NoSocketError;
    private long m_lastActivityTime;
    /// <summary>
    /// Starts as true, so a program that begins without focus shows as a change in the first
    /// OnUpdate.
    /// </summary>
    private bool m_isFocused = true;
    /// <summary>
    /// Makes ActiveConnectorState null and turns stack operations into no-ops, so it is set before
    /// the states are ended.
    /// </summary>
    private bool m_isDestroying;

    public event Action<ApplicationEvent>? OnApplicationEvent;

    public event Action<SessionEventType>? OnSessionEvent;

    /// <summary>What was stored last in this run.</summary>
    public static ApplicationLastStatusType ApplicationLastStatus { get; private set; } = ApplicationLastStatusType.None;

    public ApplicationEvent ApplicationStatus { get; private set; } = ApplicationEvent.Resume;

    /// <summary>Setting it tells nobody: that is for scenes that take over a session.</summary>
    public SessionEventType SessionStatus { get; protected set; } = SessionEventType.SessionRestorationFailed;

    public DataStorage<DataStorageKey> DataStorage { get; } = new();

    public int LastSocketErrorCode => m_socketErrorCode;

    public virtual bool IsSaveApplicationLastStatusAllowed => true;

    /// <summary>
    /// When an override returns false, pause, resume and quit reach neither states nor subscribers,
    /// ApplicationStatus stays as it is and quitting doesn't disconnect.
    /// </summary>
    public virtual bool IsApplicationEventAllowed => true;

    public abstract GUIWindowManager WindowManager { get; }

    public abstract GUIWaitingWindow WaitingWindow { get; }

    public abstract GUIDialogWindow DialogWindow { get; }

    public abstract ServerType ServerType { get; }

    /// <summary>Null while the scene has no connection at all.</summary>
    public abstract Network? Network { get; }

    /// <summary>
    /// The ! quiets the compiler and checks nothing: callers through the interface get null while
    /// there is no connection.
    /// </summary>
    Network INetworkConnector.Network => Network!;

    public abstract int SendMessageTimeout { get; }

    public abstract int ReceiveMessageTimeout { get; }

    public abstract int ReceiveMessageTimeoutInactivity { get; }

    public abstract int LongReceiveMessageTimeout { get; }

    public virtual long LastActivityTime => m_lastActivityTime;

    /// <summary>Stores how the program stands, so that the next run can tell a crash from an end. After the end nothing changes any more.</summary>
    public static void SaveApplicationLastStatus(ApplicationLastStatusType status)
    {
        // Losing the focus during a pause must not hide the pause: Paused followed by Deactivated
        // stays Paused, while Resumed followed by Deactivated is stored. The value is static, so
        // these rules hold across the connectors of one run.
        if (status == ApplicationLastStatus || ApplicationLastStatus == ApplicationLastStatusType.Quit
            || (status == ApplicationLastStatusType.Deactivated && ApplicationLastStatus == ApplicationLastStatusType.Paused))
            return;
        ApplicationLastStatus = status;
        var keys = ClientConfiguration.Instance.PrefKeys;
        if (status == ApplicationLastStatusType.None)
        {
            Preferences.Delete(keys.AppLastStatus);
            Preferences.Delete(keys.AppLastScene);
        }
        else
        {
            Preferences.SetInt(keys.AppLastStatus, (int)status);
            Preferences.SetString(keys.AppLastScene, ClientContext.ActiveScene.ToString());
        }
        Preferences.Save();
    }

    public abstract void ToSessionRestore(SessionRestoreReason reason, Action? onCompleted);

    public abstract void ToReloading(LogoutReason reason);

    public abstract void CreateLoadingWindow(Action<GUILoadingWindow> onCreated);

    public abstract void SendMessageLogoutRequest(LogoutReason reason);

    public IDisposable ShowWaitingWindow() => new OpenWindow(
        WindowManager, WaitingWindow.Show(null, GUIWaitingWindowOptions.Unostentatious, GUIManagedWindowDepth.Normal, 0));

    public void ShowError(int textId, ConnectorStateErrors error, string messageClass, Action onClosed) => DialogWindow.ShowNetworkMessage(
        DebugUtils.FormatDebugInfo(textId, ExplanatoryDebugInfo.CSMessage(EDIPInputStyle.ErrorOnly, error, messageClass)), _ => onClosed());

    public void NetworkDisconnect(NetworkDisconnectMode mode)
    {
        // Disconnecting comes before the clearing below, so what this connection reports meanwhile
        // is dropped too; otherwise the next ProcessNetworkEvents would hold it against a new
        // connection. If the connection is neither connecting nor working, just the noted event is
        // cleared.
        if (Network is { IsDisposed: false, State: NetworkState.Connecting or NetworkState.Worked } network)
            network.Disconnect(mode);
        // What the old connection has reported isn't about the next one. A session that can't be read stays so.
        lock (m_networkErrorLockObject)
        {
            if (m_networkEventType != NetworkEventType.SerializationError)
                m_networkEventType = NetworkEventType.None;
        }
    }

    /// <summary>Notes a change of the session and tells the connection, which holds messages back while the session is broken.</summary>
    public void SendSessionEvent(SessionEventType sessionEvent)
    {
        // A repeated event ends here, so subscribers hear of changes. The status is stored before
        // they are called and can be read by them.
        if (sessionEvent == SessionStatus)
            return;
        SessionStatus = sessionEvent;
        if (Network is { IsDisposed: false } network)
        {
            if (sessionEvent == SessionEventType.SessionRestored)
                network.SessionRestored();
            else
                network.SessionBroken();
        }
        OnSessionEvent.SCSafeInvoke(sessionEvent);
    }

    /// <summary>Waits until the server has been told, but not for ever.</summary>
    public void SendMessageClientPausedNotification() =>
        Network?.SendMessageUnreliable(new ClientPausedNotification(), ClientConfiguration.SyncSendRequestTimeout);

    public void SendMessageClientResumeNotification()
    {
        m_lastActivityTime = Utils.GetMilliTicks();
        Network?.SendMessageAsync(new ClientResumeNotification());
    }

    /// <summary>Tells a player who comes back from a pause, once, if the scripts want it.</summary>
    public void ShowResumeWarning()
    {
        // WarnHaveBeenShown stands for a dialog that is open: it keeps a second one from appearing
        // and falls back to false on closing, so a later resume can warn again.
        if (!ApplicationUtils.ShowWarnOnResume || ApplicationUtils.WarnHaveBeenShown)
            return;
        DialogWindow.ShowNetworkMessage(LuaManager.Instance.GetI18n(ReturnBackText), _ => ApplicationUtils.WarnHaveBeenShown = false);
        ApplicationUtils.WarnHaveBeenShown = true;
    }

    /// <summary>Call after a new connection object was made.</summary>
    protected void OnCreatedNetwork()
    {
        SessionStatus = SessionEventType.SessionRestorationFailed;
        Network!.NetworkEvent += OnNetworkEvent;
    }

    protected override void OnCreated()
    {
        if (!IsMissing(ClientContext.ActiveNetworkConnector))
            SCDebug.Error("Another network connector is active (active="
                + ClientContext.ActiveNetworkConnector.ToTypeNameNullable() + ", new=" + GetType().Name + ")");
        ClientContext.ActiveNetworkConnector = this;
    }

    protected override void OnFirstUpdate()
    {
        if (Network != null)
        {
            // OnCreatedNetwork may have subscribed already. Removing a handler that isn't there
            // does nothing, so this leaves one subscription either way.
            Network.NetworkEvent -= OnNetworkEvent;
            Network.NetworkEvent += OnNetworkEvent;
        }
        WindowManager.OnEndlessCycle += OnEndlessCycle;
    }

    protected override void OnUpdate()
    {
        if (m_isFocused != GameLoop.IsFocused)
            OnAppFocused(!m_isFocused);
        // Runs before Update, so that the top state learns of a break before its next step; if it
        // closes over it, Update goes to whatever is on top then.
        ProcessNetworkEvents();
        if (ApplicationStatus == ApplicationEvent.Resume)
            Call(ActiveConnectorState, "Update", state => state.Update());
    }

    protected override void OnAppPaused(bool paused)
    {
        if (paused)
            ApplicationUtils.PauseCount++;
        if (IsSaveApplicationLastStatusAllowed)
            SaveApplicationLastStatus(paused ? ApplicationLastStatusType.Paused : ApplicationLastStatusType.Resumed);
        // Without application events the warning is all that remains. Otherwise the last branch
        // lets just a change through: a pause while Resume gives Pause, a resume while Pause gives
        // Resume, and a repeat, such as a pause while Pause (true == false), is ignored.
        if (!IsApplicationEventAllowed)
            ShowResumeWarning();
        else if (ApplicationStatus == ApplicationEvent.Quit)
            SCDebug.Error("The program is paused or resumed after it has quit");
        else if (paused == (ApplicationStatus == ApplicationEvent.Resume))
            SendApplicationEvent(paused ? ApplicationEvent.Pause : ApplicationEvent.Resume);
    }

    protected override void OnAppQuit()
    {
        if (IsSaveApplicationLastStatusAllowed)
            SaveApplicationLastStatus(ApplicationLastStatusType.Quit);
        if (!IsApplicationEventAllowed)
            return;
        // The states go first, because HandleApplicationEvent answers Quit with a logout request,
        // which needs the connection that is closed next.
        if (ApplicationStatus != ApplicationEvent.Quit)
            SendApplicationEvent(ApplicationEvent.Quit);
        NetworkDisconnect(NetworkDisconnectMode.Immediately);
    }

    protected override void OnDestroyed()
    {
        m_isDestroying = true;
        if (Network != null)
            Network.NetworkEvent -= OnNetworkEvent;
        if (!ReferenceEquals(ClientContext.ActiveNetworkConnector, this))
            SCDebug.Error("Another network connector is active (active="
                + ClientContext.ActiveNetworkConnector.ToTypeNameNullable() + ", destroyed=" + GetType().Name + ")");
        ClientContext.ActiveNetworkConnector = null;
        ConnectorStatesClear();
        OnApplicationEvent = null;
        OnSessionEvent = null;
    }

    private void OnAppFocused(bool focused)
    {
        m_isFocused = focused;
        if (IsSaveApplicationLastStatusAllowed)
            SaveApplicationLastStatus(focused ? ApplicationLastStatusType.Resumed : ApplicationLastStatusType.Deactivated);
    }

    private void OnEndlessCycle() => ToReloading(LogoutReason.Exception);

    /// <summary>Comes from the connection's threads. The worst event of a frame counts.</summary>
    private void OnNetworkEvent(NetworkEventType eventType, int socketErrorCode)
    {
        lock (m_networkErrorLockObject)
        {
            // The order of the enum's values is taken as the order of gravity: an equal or lower
            // event is dropped together with its socket code, so a new value has to be placed with
            // care.
            if (eventType <= m_networkEventType)
                return;
            m_networkEventType = eventType;
            m_socketErrorCode = socketErrorCode;
        }
    }

    private void ProcessNetworkEvents()
    {
        NetworkEventType eventType;
        // Taking and clearing are one step, so an event that arrives meanwhile is kept for the
        // next call. The handlers run after the lock is given up, so they don't hold up the
        // connection's threads.
        lock (m_networkErrorLockObject)
        {
            eventType = m_networkEventType;
            m_networkEventType = NetworkEventType.None;
        }
        // A resume brings the warning if no network event is waiting; SendApplicationEvent sets
        // InResuming around its call for this.
        if (eventType != NetworkEventType.None)
            ReportNetworkEvent(eventType);
        else if (ApplicationUtils.InResuming && !ApplicationUtils.IgnoreNextResume && ApplicationUtils.CurScene != VyrScene.None)
            ShowResumeWarning();
    }

    private void ReportNetworkEvent(NetworkEventType eventType)
    {
        SendSessionEvent(SessionEventType.NetworkError);
        if (ActiveConnectorState is not { } state)
        {
            SCDebug.Error("ProcessNetworkEvents::ActiveConnectorState is null");
            return;
        }
        SCDebug.InfoFmt("{0}.OnNetworkEvent(eventType={1})", state.GetType().Name, eventType);
        Call(state, "OnNetworkEvent", active => active.OnNetworkEvent(eventType));
    }

    private void SendApplicationEvent(ApplicationEvent appEvent)
    {
        ApplicationStatus = appEvent;
        ApplicationUtils.InResuming = appEvent == ApplicationEvent.Resume;
        // Has to run between setting and clearing InResuming, and before IgnoreNextResume is
        // cleared, because it reads both.
        ProcessNetworkEvents();
        if (appEvent == ApplicationEvent.Resume)
            ApplicationUtils.IgnoreNextResume = false;
        ApplicationUtils.InResuming = false;

        // Read after ProcessNetworkEvents, whose OnNetworkEvent call may have closed or replaced
        // the top state. Without a state, Call does nothing and the subscribers are still told.
        var state = ActiveConnectorState;
        SCDebug.Info(state == null
            ? "SendApplicationEvent(appEvent=" + appEvent + ")"
            : state.GetType().Name + ".OnApplicationEvent(appEvent=" + appEvent + ")");
        Call(state, "OnApplicationEvent", active => active.OnApplicationEvent(appEvent));
        OnApplicationEvent.SCSafeInvoke(appEvent);
    }

    private sealed class OpenWindow(GUIWindowManager windowManager, IGUIManagedWindowHandle? handle) : IDisposable
    {
        public void Dispose() => windowManager.WindowClose(handle);
    }
}
