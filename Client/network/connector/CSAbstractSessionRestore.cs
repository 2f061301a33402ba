/*
 * Works as a small state machine that Update drives: ConnectionSend pushes a state that connects,
 * SessionRestoreSend pushes one that sends the request, and their callbacks set m_state for the
 * next step. A passing failure goes through ToIterationFailed, which disconnects and waits in
 * ReconnectionWait until the attempts are used up. A final one goes to ToFailed, which shows the
 * relogin window and doesn't close the state. ToCompleted closes it and lets the caller go on.
 * m_error keeps the outcome for OnEnd, which tells the session listeners.
 */
namespace com.stonecrow.ember.network;

/// <summary>
/// Takes the session up again after the connection broke: connects, exchanges the keys if needed and asks
/// the server. A failure stays on the stack with a window that leads to a new logon. Restores that nothing
/// but themselves comes after are counted, and in the end refused.
/// </summary>
public abstract partial class CSAbstractSessionRestore<TRequest, TAnswer>(SessionRestoreReason reason, Action? onCompleted) : AbstractConnectorState
    where TRequest : Message, new()
    where TAnswer : ConfirmationMessage, new()
{
    /// <summary>
    /// Starts at ConnectionSend, so the first Update connects without waiting for the reconnection
    /// interval.
    /// </summary>
    private States m_state = States.ConnectionSend;
    private long m_disconnectedTime;
    /// <summary>
    /// Rounds since the start or the last ToRetry. Each round is one pushed CSEstablishConnection,
    /// which is given an attempt count of its own.
    /// </summary>
    private int m_numberConnectionAttempts;
    private IGUIManagedWindowHandle? m_waitingWindowHandle;
    private IGUIManagedWindowHandle? m_dialogWindowHandle;
    /// <summary>
    /// OnEnd takes any value but Success as a failed restore, so a state that is ended early, still
    /// at None, reports a failure too.
    /// </summary>
    private ConnectorStateErrors m_error = ConnectorStateErrors.None;

    protected enum States
    {
        Failed,
        ReconnectionWait,
        ConnectionSend,
        SessionRestoreSend,
    }

    public SessionRestoreReason Reason => reason;

    public override string StateToString() => m_state.ToString();

    public override void OnStart()
    {
        SCDebug.Warning("Session restore begun (reason=" + reason + ")...");
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.Immediately);
        // On false, ToFailed has already run and shown its window, so no waiting window may
        // follow. Example: the first restore only creates the record; if later ones count 10
        // points each with no other message between, they make 10, 20 and 30, and the fourth
        // restore is refused because 30 exceeds 29.
        if (!CheckEmptySessionRestore())
            return;
        WaitingWindowClose();
        m_waitingWindowHandle = WaitingWindowShowImpl();
        NetworkConnector.SendSessionEvent(SessionEventType.SessionStartRestoration);
    }

    public override void OnEnd()
    {
        WaitingWindowClose();
        DialogWindowClose();
        if (m_error == ConnectorStateErrors.Success)
        {
            // Moves the time to the end of this restore, so GetPoints measures how soon the next
            // interruption follows it. The record is gone if another message has already cleared
            // it.
            if (TryGetEmptyRestores(out var data))
                data.Time = Utils.GetMilliTicks();
            NetworkConnector.SendSessionEvent(SessionEventType.SessionRestored);
        }
        else
        {
            NetworkConnector.SendSessionEvent(SessionEventType.SessionRestorationFailed);
        }
    }

    public override void Update()
    {
        switch (m_state)
        {
            // Until the interval has passed no case matches and Update does nothing; the same
            // holds for Failed, which waits for the player.
            case States.ReconnectionWait when Utils.GetMilliTicks() - m_disconnectedTime > ClientConfiguration.ReconnectionInterval:
                m_state = States.ConnectionSend;
                break;
            case States.ConnectionSend:
                m_numberConnectionAttempts++;
                // m_state stays at ConnectionSend here. One of the two callbacks has to change it
                // before the next Update, or another connection would be pushed.
                Push(new CSEstablishConnection(
                    ServerAddress, IsNeedCryptographyInitialization, true, ClientConfiguration.EstablishConnectionAttemptCount,
                    () => m_state = States.SessionRestoreSend, (error, _) => OnConnectionFailed(error)));
                break;
            case States.SessionRestoreSend:
                Push(CreateSessionRestoreAnswerReceiver(ToCompleted, OnAnswerFailed));
                break;
        }
    }

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
        // Unreadable data ends the restore in whichever state it comes. Other network events count
        // only while the restore request is under way; during the wait or after a failure they are
        // ignored.
        if (eventType == NetworkEventType.SerializationError)
            ToFailed(ConnectorStateErrors.SerializationError);
        else if (m_state == States.SessionRestoreSend)
            CheckInternet(eventType == NetworkEventType.ConnectionError ? ConnectorStateErrors.ConnectionBroken : ConnectorStateErrors.SocketError);
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent == ApplicationEvent.Quit)
            NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
    }

    protected abstract NetworkAddress ServerAddress { get; }

    protected abstract bool IsNeedCryptographyInitialization { get; }

    /// <summary>
    /// The count is compared after it was raised, so 0 and 1 both allow a single round. With 3, the
    /// first two failures lead to a wait and the third ends the restore.
    /// </summary>
    protected abstract int GetSessionRestoreAttemptCount();

    protected abstract string GetFailedErrorDescription();

    /// <summary>Whether the failure is nothing that this client or the server did wrong.</summary>
    protected virtual bool ConnectorStateErrorIsWarning(ConnectorStateErrors error) => error is
        ConnectorStateErrors.SocketError or ConnectorStateErrors.ConnectionBroken or ConnectorStateErrors.InternetRestored
        or ConnectorStateErrors.ConnectionNotEstablished or ConnectorStateErrors.RequestHasNotBeenSent
        or ConnectorStateErrors.ExpectedServerMessageWasNotReceived;

    protected abstract CSAbstractSessionRestoreAnswerReceiver CreateSessionRestoreAnswerReceiver(Action onReceived, RequestFailedDelegate onFailed);

    protected abstract IGUIManagedWindowHandle? WaitingWindowShowImpl();

    /// <summary>Shows the player that a new logon is needed.</summary>
    protected abstract IGUIManagedWindowHandle? ReloginWindowShowImpl(ConnectorStateErrors error, string specifyingError);

    /// <summary>
    /// Sorts the errors of the connecting state. Broken connections and timeouts use up a round,
    /// while unreadable data or a refused key exchange ends the restore at once.
    /// </summary>
    private void OnConnectionFailed(ConnectorStateErrors error)
    {
        switch (error)
        {
            case ConnectorStateErrors.Failed:
                ToIterationFailed(error);
                break;
            case ConnectorStateErrors.SocketError:
            case ConnectorStateErrors.ConnectionBroken:
            case ConnectorStateErrors.EstablishConnectionTimeoutExpired:
            case ConnectorStateErrors.ConnectionNotEstablished:
                ToIterationFailed(ConnectorStateErrors.ConnectionNotEstablished);
                break;
            case ConnectorStateErrors.SerializationError:
                ToFailed(error);
                break;
            case ConnectorStateErrors.RequestHasNotBeenSent:
                ToIterationFailed(error, "RsaDesPacketRequest");
                break;
            case ConnectorStateErrors.ExpectedServerMessageWasNotReceived:
                ToIterationFailed(error, "RsaDesPacketAnswer");
                break;
            case ConnectorStateErrors.BadServerAnswer:
            case ConnectorStateErrors.Denied:
                ToFailed(ConnectorStateErrors.CryptographyInitializationFailed, "RsaDesPacketAnswer");
                break;
            default:
                ToIllegal(error);
                break;
        }
    }

    private void OnAnswerFailed(ConnectorStateErrors error)
    {
        switch (error)
        {
            case ConnectorStateErrors.Failed:
            case ConnectorStateErrors.ConnectionBroken:
                ToIterationFailed(error);
                break;
            case ConnectorStateErrors.SerializationError:
            // Compares by number, so the codes that SessionRestoreAnswerDenied returns must not
            // lie below Denied, or they would miss this branch.
            case >= ConnectorStateErrors.Denied:
                ToFailed(error);
                break;
            // Doesn't use up a round: ToRetry sets the count back to zero.
            case ConnectorStateErrors.InternetRestored:
                ToRetry();
                break;
            case ConnectorStateErrors.RequestHasNotBeenSent:
                ToIterationFailed(error, typeof(TRequest).Name);
                break;
            case ConnectorStateErrors.ExpectedServerMessageWasNotReceived:
                ToIterationFailed(error, typeof(TAnswer).Name);
                break;
            default:
                ToIllegal(error);
                break;
        }
    }

    private void ToIllegal(ConnectorStateErrors error)
    {
        // Has to log before ToFailed, which overwrites m_state with Failed.
        SCDebug.Error("Illegal error", new ClientEventPairList(2) { { CEParamNameS.Error, error }, { CEParamNameS.State, m_state } });
        ToFailed(error);
    }

    /// <summary>
    /// One outcome of the check starts over with a fresh count, the other uses up a round with the
    /// given error.
    /// </summary>
    private void CheckInternet(ConnectorStateErrors error) => CheckInternet(ToRetry, () => ToIterationFailed(error));

    private void ToIterationFailed(ConnectorStateErrors error, string specifyingError = "")
    {
        // Comes before the count is checked, so the connection is given up both before a new round
        // and before the final failure.
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
        if (m_numberConnectionAttempts >= GetSessionRestoreAttemptCount())
        {
            ToFailed(error, specifyingError);
            return;
        }
        m_disconnectedTime = Utils.GetMilliTicks();
        m_state = States.ReconnectionWait;
    }

    /// <summary>
    /// Connects again on the next Update without the reconnection interval, and with the full
    /// number of rounds.
    /// </summary>
    protected void ToRetry()
    {
        m_numberConnectionAttempts = 0;
        m_state = States.ConnectionSend;
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
    }

    private void ToFailed(ConnectorStateErrors error, string specifyingError = "")
    {
        m_error = error;
        m_state = States.Failed;
        var parameters = new ClientEventPairList(2) { { CEParamNameS.Error, error } };
        if (specifyingError != "")
            parameters.Add(CEParamNameS.SpecifyingError, specifyingError);
        if (ConnectorStateErrorIsWarning(error))
            SCDebug.Warning(GetFailedErrorDescription(), parameters);
        else
            SCDebug.Error(GetFailedErrorDescription(), parameters);
        WaitingWindowClose();
        // Failing twice replaces the relogin window; without this the first handle would be lost
        // and its window left open.
        DialogWindowClose();
        m_dialogWindowHandle = ReloginWindowShowImpl(error, specifyingError);
    }

    private void ToCompleted()
    {
        // Must be set before Close, because OnEnd reads it to choose between the restored and the
        // failed event.
        m_error = ConnectorStateErrors.Success;
        Close();
        // Runs after Close, so a waiter that restarts its waiting here does so with the restore
        // already out of the way.
        onCompleted?.Invoke();
        if (reason == SessionRestoreReason.ApplicationEventResume)
            NetworkConnector.ShowResumeWarning();
        ReportConnection(Reason.ToString());
    }

    private void WaitingWindowClose()
    {
        if (m_waitingWindowHandle != null)
            NetworkConnector.WaitingWindow.Close(m_waitingWindowHandle);
        // OnStart, ToFailed and OnEnd all close the window; the cleared handle makes the repeated
        // calls harmless.
        m_waitingWindowHandle = null;
    }

    private void DialogWindowClose()
    {
        if (m_dialogWindowHandle != null)
            NetworkConnector.DialogWindow.Close(m_dialogWindowHandle);
        m_dialogWindowHandle = null;
    }

    /// <summary>Sends the request to restore the session and reads the answer.</summary>
    public abstract class CSAbstractSessionRestoreAnswerReceiver(SessionRestoreReason reason, Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractMessageWaiterEventer<TAnswer>(onCompleted, onFailed)
    {
        protected SessionRestoreReason Reason => reason;

        /// <summary>
        /// Pause and resume are only reported to the server, and the wait for the answer goes on.
        /// </summary>
        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
            switch (appEvent)
            {
                case ApplicationEvent.Pause:
                    NetworkConnector.SendMessageClientPausedNotification();
                    break;
                case ApplicationEvent.Resume:
                    NetworkConnector.SendMessageClientResumeNotification();
                    break;
                case ApplicationEvent.Quit:
                    // Has to go out before the disconnect, which takes away the connection it
                    // needs.
                    NetworkConnector.SendMessageLogoutRequest(LogoutReason.Quit);
                    NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
                    break;
                default:
                    LogIllegal(appEvent);
                    break;
            }
        }

        /// <summary>
        /// A refused answer is turned into an error code by the subclass, and OnAnswerFailed then
        /// treats that as final.
        /// </summary>
        protected override ConnectorStateErrors DoMessageReceived(TAnswer answer) =>
            answer.Confirm ? ConnectorStateErrors.Success : SessionRestoreAnswerDenied(answer);

        /// <summary>One of the codes from 300 on.</summary>
        protected abstract ConnectorStateErrors SessionRestoreAnswerDenied(TAnswer answer);
    }
}
