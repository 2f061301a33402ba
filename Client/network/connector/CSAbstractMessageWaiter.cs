/*
 * Registers for the answer, sends the request and lets Update settle the wait. The send callback
 * just writes m_sendingRequestStatus and OnNetworkEvent just writes m_eventType; Update reads both
 * and, with nothing to act on, handles one message or checks the time limits. An answer goes
 * through DoMessageReceived to ToCompleted or ToFailed, which close the state, so that OnEnd
 * unregisters the listener, and then call the subclass. Where the internet may be at fault,
 * CheckInternet first puts a checking state on top, whose result decides the error code.
 */
namespace com.stonecrow.ember.network;

/// <summary>
/// Sends a request, or none, and waits for one message. Whatever way the wait ends, it ends once and with
/// one code. While it is active, one received message a frame finds its handlers.
/// </summary>
public abstract class CSAbstractMessageWaiter<T> : AbstractConnectorState
    where T : Message, new()
{
    private long m_startWaitingTime;
    private long m_sendMessageTimeout;
    private NetworkEventType m_eventType;
    /// <summary>
    /// None means that the request is on its way, Success that it has left or that there was none;
    /// the rest are failures. Volatile, because the callback may write it on another thread.
    /// </summary>
    private volatile ConnectorStateErrors m_sendingRequestStatus;
    private Message? m_sendingMessage;
    private CheckerWaitMessage m_checkerWaitMessage = null!;

    private long WaitingTime => Utils.GetMilliTicks() - m_startWaitingTime;

    public override string StateToString() => DescribeWait(WaitingTime);

    public override void OnStart()
    {
        // Set anew on each start, as a state that has ended may be added again.
        m_eventType = NetworkEventType.None;
        m_sendingRequestStatus = ConnectorStateErrors.Success;
        m_startWaitingTime = Utils.GetMilliTicks();
        m_checkerWaitMessage = new CheckerWaitMessage(
            NetworkConnector, m_startWaitingTime, GetResponseTimeout(),
            NetworkConnector.ReceiveMessageTimeoutInactivity, NetworkConnector.LongReceiveMessageTimeout);
        // Comes before sending, so that a quick answer finds its listener.
        Network.MessageDispatcher.Register(MessageHelper.GetMessageType<T>(), OnMessageReceived);
        try
        {
            SendRequest();
        }
        catch (Exception error)
        {
            // OnStart is still running, so the Close in ToFailed is nested, and the add around it
            // activates what is on top afterwards.
            SCDebug.Exception(error);
            ToFailed(ConnectorStateErrors.Failed, null);
        }
    }

    public override void OnEnd() => SafeUnregister(OnMessageReceived);

    public override void Update()
    {
        switch (m_sendingRequestStatus)
        {
            case ConnectorStateErrors.None:
            case ConnectorStateErrors.Success:
                // A noted network event goes before waiting messages. The time limits are left
                // alone in a frame that handled a message, whose handler may just have closed this
                // state.
                if (m_eventType != NetworkEventType.None)
                    HandleNetworkEvent();
                else if (!Network.ProcessingOneReceivedMessage())
                    CheckTimeouts(m_sendingRequestStatus);
                break;
            case ConnectorStateErrors.SerializationError:
                ToFailed(ConnectorStateErrors.SerializationError, null);
                break;
            // The request didn't leave, whether or not the internet was away, so both results give
            // the same code.
            case ConnectorStateErrors.ConnectionBroken:
                CheckInternet(ConnectorStateErrors.RequestHasNotBeenSent, ConnectorStateErrors.RequestHasNotBeenSent);
                break;
            default:
                ToFailed(ConnectorStateErrors.RequestHasNotBeenSent, null);
                break;
        }
    }

    public override void OnNetworkEvent(NetworkEventType eventType) => m_eventType = eventType;

    /// <summary>Milliseconds.</summary>
    protected virtual int GetResponseTimeout() => ClientConfiguration.ResponseTimeout;

    /// <summary>Sends the request by <see cref="SendRequestMessageAsync"/>, if the server has to be asked at all.</summary>
    protected virtual void SendRequest()
    {
    }

    /// <summary>Applies the answer, or says what is wrong with it.</summary>
    protected abstract ConnectorStateErrors DoMessageReceived(T answer);

    /// <summary>
    /// Close comes first, so this state is off the stack when ToCompletedImpl adds the next one or
    /// calls back.
    /// </summary>
    protected virtual void ToCompleted()
    {
        Close();
        ToCompletedImpl();
    }

    protected virtual void ToFailed(ConnectorStateErrors error, T? answer)
    {
        LogFailure(error);
        Close();
        ToFailedImpl(error, answer);
    }

    protected abstract void ToCompletedImpl();

    /// <summary>
    /// Override this one to read the server's answer, or the one below if the code is enough. The
    /// answer is null if the wait failed without one.
    /// </summary>
    protected virtual void ToFailedImpl(ConnectorStateErrors error, T? answer) => ToFailedImpl(error);

    protected virtual void ToFailedImpl(ConnectorStateErrors error)
    {
    }

    /// <param name="timeout">Milliseconds until it has to have left; 0 for the connector's limit.</param>
    protected void SendRequestMessageAsync(Message request, int timeout)
    {
        SCDebug.AssertIsNotNull(request);
        // Set before sending: the callback may come at once, and its result would be overwritten.
        m_sendingRequestStatus = ConnectorStateErrors.None;
        m_sendMessageTimeout = timeout == 0 ? NetworkConnector.SendMessageTimeout : timeout;
        m_sendingMessage = request;
        Network.SendMessageAsync(request, null, SendMessageCallback);
    }

    /// <summary>Goes on waiting as if the request had just left; the connection sends it again by itself.</summary>
    protected void ToRestartWaiting()
    {
        // The checker is given the new start as well, so both clocks agree. Clearing m_eventType
        // drops a break that was noted, and Success skips the sending limit and goes on to wait
        // for the answer.
        m_startWaitingTime = Utils.GetMilliTicks();
        m_checkerWaitMessage.SetStartWaitingTime(m_startWaitingTime);
        m_eventType = NetworkEventType.None;
        m_sendingRequestStatus = ConnectorStateErrors.Success;
        m_sendingMessage = null;
        m_sendMessageTimeout = 0;
    }

    private void OnMessageReceived(Message message)
    {
        if (message is not T answer)
        {
            SCDebug.Error("Invalid cast message type (expectedClass=" + typeof(T).Name + ", actualClass=" + message.GetType().Name + ")");
            ToFailed(ConnectorStateErrors.Failed, null);
            return;
        }
        ConnectorStateErrors result;
        // The try covers DoMessageReceived alone. If it covered ToCompleted too, an exception from
        // there would end the wait a second time, through ToFailed.
        try
        {
            result = DoMessageReceived(answer);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            result = ConnectorStateErrors.Failed;
        }
        if (result == ConnectorStateErrors.Success)
            ToCompleted();
        else
            ToFailed(result, answer);
    }

    // Runs on whatever thread settles the request.
    private void SendMessageCallback(ISendMessageAsyncResult result)
    {
        if (!result.IsCompleted)
            return;
        switch (result.ResultStatus)
        {
            case SendMessageAsyncResultStatus.Delivered:
            case SendMessageAsyncResultStatus.Sent:
                m_sendingRequestStatus = ConnectorStateErrors.Success;
                break;
            case SendMessageAsyncResultStatus.ConnectionError:
                m_sendingRequestStatus = ConnectorStateErrors.ConnectionBroken;
                break;
            case SendMessageAsyncResultStatus.SerializationError:
                m_sendingRequestStatus = ConnectorStateErrors.SerializationError;
                break;
            case SendMessageAsyncResultStatus.Failed:
                m_sendingRequestStatus = ConnectorStateErrors.Failed;
                break;
            default:
                SCDebug.Error("Illegal resultStatus=" + result.ResultStatus);
                m_sendingRequestStatus = ConnectorStateErrors.Failed;
                break;
        }
    }

    private void HandleNetworkEvent()
    {
        if (m_eventType == NetworkEventType.ConnectionError)
            CheckInternet(ConnectorStateErrors.ConnectionBroken, ConnectorStateErrors.InternetRestored);
        else
            ToFailed(m_eventType == NetworkEventType.SerializationError ? ConnectorStateErrors.SerializationError : ConnectorStateErrors.Failed, null);
    }

    private void CheckTimeouts(ConnectorStateErrors sendingRequestStatus)
    {
        // A busy receiver with time left ends the check, even if the request is still on its way.
        // If the receiver is idle, reason stays HaveTime for now.
        var reason = TimeoutExpiredReason.HaveTime;
        if (Network.IsReceiverBusy && (reason = m_checkerWaitMessage.Check()) == TimeoutExpiredReason.HaveTime)
            return;
        if (sendingRequestStatus == ConnectorStateErrors.None)
        {
            CheckSending(reason);
            return;
        }

        // Check runs here if the receiver was idle; a reason found above is kept. Example: the
        // receiver is idle, the request has left and Check gives NetworkIsDisconnected, so the
        // wait fails with ConnectionBroken, or with InternetRestored if the internet had been
        // away.
        if (reason == TimeoutExpiredReason.HaveTime && (reason = m_checkerWaitMessage.Check()) == TimeoutExpiredReason.HaveTime)
            return;
        SCDebug.Warning(GetType().Name + "::Server did not send " + typeof(T).Name + " (reason=" + reason
            + ", sendingRequestStatus=" + sendingRequestStatus + ", waitingTime=" + WaitingTime + ")");
        var isBroken = reason is TimeoutExpiredReason.NetworkIsDisconnected or TimeoutExpiredReason.SocketIsDisposed;
        CheckInternet(
            isBroken ? ConnectorStateErrors.ConnectionBroken : ConnectorStateErrors.ExpectedServerMessageWasNotReceived, ConnectorStateErrors.InternetRestored);
    }

    private void CheckSending(TimeoutExpiredReason reason)
    {
        // Counted from the start of the wait, and the limit itself still passes: with 5000 the
        // wait goes on at 5000 ms and fails at 5001. If neither branch applies, the next frame
        // looks again.
        if (WaitingTime > m_sendMessageTimeout)
        {
            LogSending("Timeout expired for sending message to the server");
            CheckInternet(ConnectorStateErrors.RequestHasNotBeenSent, ConnectorStateErrors.RequestHasNotBeenSent);
        }
        else if (reason is TimeoutExpiredReason.NetworkIsDisconnected or TimeoutExpiredReason.SocketIsDisposed || !Network.IsConnected)
        {
            LogSending("The message is not delivered because the connection is broken");
            CheckInternet(ConnectorStateErrors.ConnectionBroken, ConnectorStateErrors.InternetRestored);
        }
    }

    private void LogSending(string text) =>
        SCDebug.Warning(text + " (class=" + m_sendingMessage!.GetType().Name + "): " + m_sendingMessage);

    /// <summary>
    /// Mind the order: here the code for available internet comes first, while the inherited method
    /// takes the restored case first.
    /// </summary>
    private void CheckInternet(ConnectorStateErrors errorWhenAvailable, ConnectorStateErrors errorWhenRestored) =>
        CheckInternet(() => ToFailed(errorWhenRestored, null), () => ToFailed(errorWhenAvailable, null));
}
