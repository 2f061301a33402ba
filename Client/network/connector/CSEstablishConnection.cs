/*
 * Drives a connection attempt as a small state machine that Update advances: send, wait, then
 * optionally the key exchange in a pushed CSCryptographyInitializer. Failures pass through
 * CheckInternet, which may first find out whether the internet is there, and then
 * ToIterationFailed, which either schedules another attempt or gives up through ToFailed. ToRetry
 * starts over with a fresh attempt count when the failure isn't held against the server. The
 * pending connect result doubles as the mark that the connection is still this state's to tear
 * down.
 */
namespace com.stonecrow.ember.network;

/// <summary>
/// Opens the scene's connection to one address and, if asked to, exchanges the keys. Calls exactly one of
/// its two callbacks; none when it is closed from outside.
/// </summary>
/// <param name="needCheckInternet">Ordinary failures are the server's only when the internet can be reached.</param>
/// <param name="connectionFailed">Takes the error and the socket's code.</param>
public class CSEstablishConnection(
    NetworkAddress address,
    bool needCryptographyInitialization,
    bool needCheckInternet,
    int connectionAttemptCount,
    Action? connectionCompleted,
    Action<ConnectorStateErrors, int>? connectionFailed) : AbstractConnectorState
{
    private States m_state = States.ConnectionSend;
    private long m_startWaitingTime;
    /// <summary>
    /// Attempts since the start or since the last ToRetry, raised before each connect, so the first
    /// attempt counts as 1.
    /// </summary>
    private int m_numberConnectionAttempts;
    /// <summary>
    /// Set only while a connect is pending. ConnectionEnd disconnects only when it is set, so it
    /// must be cleared once the connect has finished, or ending this state would cut a good
    /// connection.
    /// </summary>
    private INetworkConnectionAsyncResult? m_connectionAsyncResult;
    /// <summary>
    /// Tells whether the application was paused during the current attempt; cleared at the start of
    /// each one.
    /// </summary>
    private bool m_wasAppPaused;

    /// <summary>
    /// The order matters: OnNetworkEvent and OnApplicationEvent compare states with &gt;= and &gt;,
    /// so a new state must be placed with those tests in mind.
    /// </summary>
    private enum States
    {
        ReconnectionWait,
        ConnectionSend,
        ConnectionWait,
        CryptographyInitialization,
    }

    public override string StateToString() => m_state.ToString();

    public override void Update()
    {
        switch (m_state)
        {
            case States.ReconnectionWait:
                // Spends one Update between two attempts, so a failed connect isn't repeated
                // within the same call.
                m_state = States.ConnectionSend;
                break;
            case States.ConnectionSend:
                StartConnection();
                break;
            case States.ConnectionWait:
                WaitForConnection();
                break;
            case States.CryptographyInitialization:
                Push(new CSCryptographyInitializer(ToCompleted, OnCryptographyFailed));
                break;
        }
    }

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
        switch (eventType)
        {
            case NetworkEventType.ConnectionError:
                // From the key exchange on, the socket had already been connected, so the same
                // event means a broken connection instead of one that was never made.
                var isConnected = m_state >= States.CryptographyInitialization;
                CheckInternet(isConnected ? ConnectorStateErrors.ConnectionBroken : ConnectorStateErrors.ConnectionNotEstablished,
                    Network.SocketErrorFailed, true);
                break;
            case NetworkEventType.SocketError:
                CheckInternet(ConnectorStateErrors.SocketError, Network.SocketErrorFailed, true);
                break;
            case NetworkEventType.SerializationError:
                ToFailed(ConnectorStateErrors.SerializationError, Network.SocketErrorException);
                break;
            default:
                SCDebug.Error("Illegal eventType=" + eventType);
                ToFailed(ConnectorStateErrors.Failed, Network.SocketErrorException);
                break;
        }
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent == ApplicationEvent.Quit && m_state > States.ReconnectionWait)
            ConnectionEnd();
        else if (appEvent == ApplicationEvent.Pause)
            m_wasAppPaused = true;
    }

    public override void OnEnd() => ConnectionEnd();

    private void StartConnection()
    {
        m_state = States.ConnectionWait;
        m_numberConnectionAttempts++;
        m_startWaitingTime = Utils.GetMilliTicks();
        m_wasAppPaused = false;
        // What an earlier attempt has left would be in the way.
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.Immediately);
        SCDebug.Info("CSEstablishConnection::Start connection to the server (address=" + address + ")...");
        try
        {
            m_connectionAsyncResult = Network.ConnectBegin(address.Ip, address.Port);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            ToIterationFailed(ConnectorStateErrors.Failed, Network.SocketErrorException);
        }
    }

    private void WaitForConnection()
    {
        // No pending result in this state means that nothing is left to wait for, so it is handled
        // as a failure instead of waiting forever.
        if (m_connectionAsyncResult is not { } result)
        {
            CheckInternet(ConnectorStateErrors.Failed, Network.SocketErrorFailed, true);
        }
        else if (result.IsCompleted)
        {
            // Cleared before the outcome is handled: on success the connection now outlives this
            // state, and OnEnd must not close it.
            m_connectionAsyncResult = null;
            OnConnectionEnded(result.SocketErrorCode);
        }
        else if (Utils.GetMilliTicks() - m_startWaitingTime > ClientConfiguration.EstablishConnectionTimeout)
        {
            SCDebug.Warning("CSEstablishConnection::Timed out waiting establishing connection to the server (address=" + address + ")");
            try
            {
                ConnectionEnd();
            }
            finally
            {
                // In the finally block so that the attempt is still counted as failed when the
                // disconnect throws; otherwise the state would stay in ConnectionWait.
                CheckInternet(ConnectorStateErrors.EstablishConnectionTimeoutExpired, Network.SocketErrorFailed, false);
            }
        }
    }

    private void OnConnectionEnded(int socketErrorCode)
    {
        // The network's own state decides, not the socket code, which is only passed on for the
        // report.
        if (!Network.IsTrueConnected)
        {
            // A connect that failed across a pause says little about the server, so it starts over
            // and uses up no attempt.
            if (m_wasAppPaused)
                ToRetry();
            else
                CheckInternet(ConnectorStateErrors.ConnectionNotEstablished, socketErrorCode, false);
        }
        else if (needCryptographyInitialization)
        {
            m_state = States.CryptographyInitialization;
        }
        else
        {
            ToCompleted();
        }
    }

    private void OnCryptographyFailed(ConnectorStateErrors error)
    {
        // The socket is up but no key was agreed, so it is dropped before any of the outcomes
        // below, including a retry.
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
        switch (error)
        {
            // Another attempt wouldn't change these, so they end the state at once, whatever
            // number of attempts is left.
            case ConnectorStateErrors.Failed:
            case ConnectorStateErrors.SerializationError:
            case ConnectorStateErrors.BadServerAnswer:
            case ConnectorStateErrors.Denied:
                ToFailed(error, Network.SocketErrorFailed);
                break;
            // These may be passing troubles of the line and use up one attempt each.
            case ConnectorStateErrors.ConnectionBroken:
            case ConnectorStateErrors.RequestHasNotBeenSent:
            case ConnectorStateErrors.ExpectedServerMessageWasNotReceived:
                ToIterationFailed(error, Network.SocketErrorFailed);
                break;
            case ConnectorStateErrors.InternetRestored:
                ToRetry();
                break;
            default:
                SCDebug.Error("Illegal error", new ClientEventPairList(2) { { CEParamNameS.Error, error }, { CEParamNameS.State, m_state } });
                ToFailed(ConnectorStateErrors.Failed, Network.SocketErrorException);
                break;
        }
    }

    private void ConnectionEnd()
    {
        if (m_connectionAsyncResult == null)
            return;
        m_connectionAsyncResult = null;
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.Immediately);
    }

    private void CheckInternet(ConnectorStateErrors error, int socketErrorCode, bool isForced)
    {
        // Forced for network events and a missing result, whatever needCheckInternet says;
        // timeouts and refused connects follow the flag. If the check calls ToRetry, the error is
        // dropped and the attempts start anew.
        if (needCheckInternet || isForced)
            CheckInternet(ToRetry, () => ToIterationFailed(error, socketErrorCode));
        else
            ToIterationFailed(error, socketErrorCode);
    }

    private void ToIterationFailed(ConnectorStateErrors error, int socketErrorCode)
    {
        // With connectionAttemptCount 3, failures 1 and 2 lead to ReconnectionWait and the third,
        // 3 >= 3, to ToFailed. A count of 1 or less allows a single attempt.
        if (m_numberConnectionAttempts >= connectionAttemptCount)
            ToFailed(error, socketErrorCode);
        else
            m_state = States.ReconnectionWait;
    }

    private void ToRetry()
    {
        m_numberConnectionAttempts = 0;
        m_state = States.ConnectionSend;
        NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
    }

    private void ToFailed(ConnectorStateErrors error, int socketErrorCode)
    {
        LogFailure(error, ", socketError=" + socketErrorCode);
        Close();
        connectionFailed?.Invoke(error, socketErrorCode);
    }

    private void ToCompleted()
    {
        // No connect is pending by now, so ending the state leaves the connection open for whoever
        // the callback hands control to.
        Close();
        connectionCompleted?.Invoke();
    }
}
