/*
 * Keeps one wait for an answer going from frame to frame. AddWaiter registers OnAnswerReceived
 * with the dispatcher and starts the clock; Step then looks for a failed send or an expired time,
 * while application and session events stop and restart the clock. The answer, a failure and
 * RemoveWaiter(id) all lead to the private RemoveWaiter, which takes everything back so that the
 * next wait can begin. The send callback may come from another thread, so it touches only the
 * wait's id and the failed-send flag, under lockObject.
 */
namespace com.stonecrow.common.network;

/// <summary>
/// Waits for the answer to one request at a time. Its clock stands still while the application is
/// paused or the session broken. The first time-out restores the session, the next one gives up.
/// </summary>
public sealed class MessageWaiter : SceneComponent
{
    private const int RequestNotSentText = 1902;
    private const int AnswerNotReceivedText = 1926;
    private const int NoMessageType = -1;

    private readonly Lock lockObject = new();
    private INetworkConnector? networkConnector;
    /// <summary>
    /// Counts on from wait to wait, so a late report for wait 3 can't be taken for one about wait
    /// 4. Ids begin at 1, as 0 means no wait.
    /// </summary>
    private int nextWaiterId;
    private int waiterId;
    private bool isNotSendedMessage;
    private WaitingStates state;
    /// <summary>
    /// During a wait the state is Pause exactly while a reason is set here; PauseReasonsChanged
    /// keeps the two in step.
    /// </summary>
    private PauseReasons pauseReasons;
    private long timeStartWaiting;
    private MessageWaiterOptions options;
    private bool isWasSessionRestoration;
    private IDisposable? waitingWindow;
    private Action<Message>? successAction;
    private Action? failAction;
    private int sendingMessageType;
    private int lastWaitMessageType;

    private enum WaitingStates
    {
        None = 0,
        Waiter = 1,
        Pause = 2,
    }

    [Flags]
    private enum PauseReasons
    {
        None = 0,
        ApplicationPause = 1,
        SessionBroken = 2,
    }

    /// <summary>The scene's connection. The scene sets it once, before the first wait.</summary>
    public INetworkConnector NetworkConnector
    {
        get => networkConnector ?? throw new InvalidOperationException("The waiter has no connector yet.");
        set
        {
            networkConnector = value;
            value.OnApplicationEvent += OnApplicationEvent;
            value.OnSessionEvent += OnSessionEvent;
        }
    }

    /// <summary>Milliseconds that an answer may take.</summary>
    public int ReceiveMessageTimeout { get; set; } = 35000;

    public bool IsWaiting
    {
        get
        {
            lock (lockObject)
                return waiterId != 0;
        }
    }

    /// <summary>Waits for an answer and returns the wait's id, or 0 while another wait is running.</summary>
    public int AddWaiter(
        int answerType, MessageWaiterOptions options, Action<Message>? successAction, Action? failAction)
    {
        if (state != WaitingStates.None)
        {
            SCDebug.Error("Already waiting for another message", new ClientEventPairList(0)
            {
                { CEParamNameI.MsgTypePrev, lastWaitMessageType },
                { CEParamNameI.MsgTypeNew, answerType },
                { CEParamNameS.State, state },
            });
            return 0;
        }

        // Comes first because it throws when the listener is already registered, and then no field
        // of the wait has changed yet.
        NetworkConnector.Network.MessageDispatcher.Register(answerType, OnAnswerReceived);
        this.successAction = successAction;
        this.failAction = failAction;
        this.options = options;
        sendingMessageType = NoMessageType;
        lastWaitMessageType = answerType;
        timeStartWaiting = Utils.GetMilliTicks();
        // Has to be set before the two calls below, which do nothing in the state None. They take
        // in the current status, so a wait begun during a pause or a broken session starts with
        // its clock stopped.
        state = WaitingStates.Waiter;
        OnApplicationEvent(NetworkConnector.ApplicationStatus);
        OnSessionEvent(NetworkConnector.SessionStatus);
        // OnSessionEvent has just set this for the status at the start. Left at true, the first
        // time-out would give up without trying a restoration.
        isWasSessionRestoration = false;
        if (options.HasFlag(MessageWaiterOptions.ShowWaitingWindow))
            waitingWindow = NetworkConnector.ShowWaitingWindow();

        lock (lockObject)
        {
            isNotSendedMessage = false;
            return waiterId = ++nextWaiterId;
        }
    }

    /// <summary>Sends a request and waits for its answer. The request goes out even when the wait is refused.</summary>
    public int AddWaiter(Message message, int answerType, MessageWaiterOptions options,
        Action<Message>? successAction, Action? failAction)
    {
        // Registers before sending, so that the listener is in place when the answer comes and the
        // callback finds the id. A refused wait sends with id 0, which the callback ignores.
        int id = AddWaiter(answerType, options, successAction, failAction);
        if (id != 0)
            sendingMessageType = message.Type;
        NetworkConnector.Network.SendMessageAsync(message, id, SendMessageCallback);
        return id;
    }

    /// <summary>Ends the wait without a word, if it is still the current one.</summary>
    public void RemoveWaiter(int id)
    {
        // The id 0 of a refused wait must not match the 0 of an idle waiter, and an outdated id
        // must not end a newer wait.
        if (id != 0 && id == waiterId)
            RemoveWaiter();
    }

    protected override void OnUpdate() => Step();

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(networkConnector, null))
            return;
        networkConnector.OnApplicationEvent -= OnApplicationEvent;
        networkConnector.OnSessionEvent -= OnSessionEvent;
    }

    internal void Step()
    {
        if (state == WaitingStates.None)
            return;
        // Looked at before the pause, so a failed send is reported even while the clock stands
        // still. NotMandatoryMessage makes no difference here.
        if (TakeNotSendedMessage())
        {
            string messageClass = MessageHelper.GetMessageClassName(sendingMessageType);
            SCDebug.Error("Mandatory request message is not sended", Describe(messageClass, sendingMessageType));
            ShowErrorAndRelogin(RequestNotSentText, ConnectorStateErrors.RequestHasNotBeenSent, messageClass);
            return;
        }

        long waitingTime = Utils.GetMilliTicks() - timeStartWaiting;
        // The limit itself is still in time: at 35000, a wait of 35000 ms goes on and one of 35001
        // ms has timed out.
        if (state == WaitingStates.Pause || waitingTime <= ReceiveMessageTimeout)
            return;
        // Asking for a restoration leaves the wait as it is. OnSessionEvent sets the flag when the
        // session reports a change, and a later time-out then gives up.
        if (isWasSessionRestoration)
            GiveUp(waitingTime);
        else
            NetworkConnector.ToSessionRestore(SessionRestoreReason.MessageWasNotReceivedTooLong, null);
    }

    private void GiveUp(long waitingTime)
    {
        string messageClass = MessageHelper.GetMessageClassName(lastWaitMessageType);
        var parameters = Describe(messageClass, lastWaitMessageType);
        parameters.Add(CEParamNameI.WaitingTime, waitingTime);
        if (options.HasFlag(MessageWaiterOptions.NotMandatoryMessage))
        {
            SCDebug.Error("Not mandatory message not received in time", parameters);
            DoFail();
            return;
        }
        SCDebug.Error("Mandatory message not received in time", parameters);
        ShowErrorAndRelogin(AnswerNotReceivedText, ConnectorStateErrors.ExpectedServerMessageWasNotReceived, messageClass);
    }

    private bool TakeNotSendedMessage()
    {
        lock (lockObject)
        {
            // Reads and clears under one lock, so a failure is taken once.
            bool isTaken = isNotSendedMessage;
            isNotSendedMessage = false;
            return isTaken;
        }
    }

    private void OnAnswerReceived(Message message)
    {
        // Kept in a local because RemoveWaiter clears the field. The wait is over before the
        // action runs, so the action may start the next one.
        var action = successAction;
        RemoveWaiter();
        action.SCSafeInvoke(message);
    }

    // Runs on whatever thread settles the request.
    private void SendMessageCallback(ISendMessageAsyncResult result)
    {
        if (!result.IsCompleted ||
            result.ResultStatus is SendMessageAsyncResultStatus.Delivered or SendMessageAsyncResultStatus.Sent)
            return;
        lock (lockObject)
        {
            // Only leaves a note, which Step acts on in the frame loop. The id drops a result
            // whose wait has ended in the meantime.
            if (result.AsyncState is int id && id != 0 && id == waiterId)
                isNotSendedMessage = true;
        }
    }

    private void DoFail()
    {
        var action = failAction;
        RemoveWaiter();
        action.SCSafeInvoke();
    }

    private void RemoveWaiter()
    {
        lock (lockObject)
        {
            waiterId = 0;
            isNotSendedMessage = false;
        }
        state = WaitingStates.None;
        pauseReasons = PauseReasons.None;
        waitingWindow?.Dispose();
        waitingWindow = null;
        successAction = null;
        failAction = null;
        // The method group makes a new delegate here, but it equals the registered one by target
        // and method.
        NetworkConnector.Network.MessageDispatcher.SafeUnregister(OnAnswerReceived);
    }

    private void OnApplicationEvent(ApplicationEvent applicationEvent)
    {
        if (state == WaitingStates.None)
            return;
        SetPauseReason(PauseReasons.ApplicationPause, applicationEvent != ApplicationEvent.Resume);
        PauseReasonsChanged(ClientConfiguration.AdditionalTimeAfterApplicationResume);
    }

    private void OnSessionEvent(SessionEventType sessionEvent)
    {
        if (state == WaitingStates.None)
            return;
        // Set by a break as well as by a restoration.
        isWasSessionRestoration = true;
        SetPauseReason(PauseReasons.SessionBroken, sessionEvent != SessionEventType.SessionRestored);
        PauseReasonsChanged(ReceiveMessageTimeout);
    }

    /// <summary>
    /// Reasons clear one by one: with both set, 3 &amp; ~1 leaves 2, so a resumed application still
    /// waits for the session.
    /// </summary>
    private void SetPauseReason(PauseReasons reason, bool isSet) =>
        pauseReasons = isSet ? pauseReasons | reason : pauseReasons & ~reason;

    private void PauseReasonsChanged(long additionalTime)
    {
        if (pauseReasons != PauseReasons.None)
        {
            state = WaitingStates.Pause;
            return;
        }
        // A repeated resume finds the clock running and gains no time. After a pause, the reason
        // that clears last supplies additionalTime.
        if (state == WaitingStates.Waiter)
            return;
        state = WaitingStates.Waiter;
        timeStartWaiting = Utils.ShiftStartTime(timeStartWaiting, ReceiveMessageTimeout, additionalTime);
    }

    private void ShowErrorAndRelogin(int textId, ConnectorStateErrors error, string messageClass)
    {
        // Ends the wait first, so the fail action is called before the error is shown.
        DoFail();
        NetworkConnector.ShowError(textId, error, messageClass,
            () => NetworkConnector.ToReloading(LogoutReason.ConnectionTroubles));
    }

    private static ClientEventPairList Describe(string messageClass, int messageType) => new(0)
    {
        { CEParamNameS.Class, messageClass },
        { CEParamNameI.MsgType, messageType },
    };
}
