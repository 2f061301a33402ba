/*
 * Routes received messages by their type, after checking that the server's sequence numbers run on
 * without a gap. Registration keeps two collections in step: a set that admits each delegate once,
 * and a dictionary that maps a type to one combined delegate. Dispatch picks one way for a
 * message: the common answer processor, or the global handlers followed by the type's listeners,
 * or the unhandled handlers, or a log entry. A new session needs ResetServerSequenceNumber before
 * its first message, since the check otherwise goes on from the old number.
 */
namespace com.stonecrow.common.network;

public delegate void OnMessageReceivedDelegate(Message message);

/// <summary>
/// Hands each received message to those who registered for its type. Main thread only. A call uses
/// the listeners as they stood when it began, so listeners may come and go meanwhile.
/// </summary>
public sealed class MessageDispatcher
{
    private const int CommonAnswer = 10001;

    private readonly Action<Message>? commonAnswerProcessor;
    /// <summary>
    /// Holds a listener once however many types it serves, so a second Register fails even for
    /// another type. Delegates compare by target and method, so a fresh delegate for the same
    /// method of the same object counts as the same listener.
    /// </summary>
    private readonly HashSet<OnMessageReceivedDelegate> listeners = [];
    private readonly Dictionary<int, OnMessageReceivedDelegate> listenersByType = [];
    /// <summary>
    /// Not entered in the set of listeners, so a delegate may serve here and for a type at once.
    /// Registering A again when A, B are present gives B, A: it moves to the end and still runs
    /// once.
    /// </summary>
    private OnMessageReceivedDelegate? globalMessageHandlers;
    private OnMessageReceivedDelegate? unhandledMessageHandlers;
    private int lastProcessedServerSequenceNumber;

    /// <param name="commonAnswerProcessor">Takes the answers of the JSON command channel past everybody else.</param>
    public MessageDispatcher(Action<Message>? commonAnswerProcessor)
    {
        this.commonAnswerProcessor = commonAnswerProcessor;
    }

    /// <summary>Types whose missing handler is only worth a warning.</summary>
    public HashSet<int> SilentMessageTypes { get; } = [];

    /// <summary>Adds a listener for one type. A listener serves one registration at a time.</summary>
    public void Register(int messageType, OnMessageReceivedDelegate listener)
    {
        if (!SafeRegister(messageType, listener))
            throw new NetworkException("Failed to register the listener, it is already registered", new ClientEventPairList(0)
            {
                { CEParamNameI.MsgType, messageType },
                { CEParamNameS.Listener, FormatListenerDelegate(listener) },
            });
    }

    /// <summary>Adds one listener for several types.</summary>
    public void Register(int[]? types, OnMessageReceivedDelegate listener)
    {
        // Rejected before the set is touched, so a failed call leaves no trace.
        if (types == null || types.Length == 0)
            throw new NetworkException(
                "Failed to register the listener, argument 'types' is " + (types == null ? "null" : "empty"),
                new ClientEventPairList(0) { { CEParamNameS.Listener, FormatListenerDelegate(listener) } });
        if (!listeners.Add(listener))
            throw new NetworkException("Failed to register the listener, it is already registered", new ClientEventPairList(0)
            {
                { CEParamNameS.MsgTypes, ClientArrayUtils.ToString(types) },
                { CEParamNameS.Listener, FormatListenerDelegate(listener) },
            });
        // One entry in the set covers all the types. Without Distinct, types 5, 5, 7 would combine
        // the listener twice under 5: it would get each such message twice, and SafeUnregister
        // would take off just one of the two.
        foreach (int messageType in types.Distinct())
            AddByType(messageType, listener);
    }

    /// <summary>As <see cref="Register(int, OnMessageReceivedDelegate)"/>, but tells instead of failing.</summary>
    public bool SafeRegister(int messageType, OnMessageReceivedDelegate listener)
    {
        if (!listeners.Add(listener))
            return false;
        AddByType(messageType, listener);
        return true;
    }

    public void Unregister(OnMessageReceivedDelegate? listener)
    {
        if (!SafeUnregister(listener))
            SCDebug.Info("Failed to unregister the listener, it has not been registered",
                new ClientEventPairList(0) { { CEParamNameS.Listener, FormatListenerDelegate(listener) } });
    }

    /// <summary>Removes the listener from all types and tells whether it was there.</summary>
    public bool SafeUnregister(OnMessageReceivedDelegate? listener)
    {
        if (listener == null || !listeners.Remove(listener))
            return false;
        // Current .NET allows removing a key or overwriting its value while a Dictionary is
        // enumerated; adding a key here would make the next step throw.
        foreach (var (messageType, registered) in listenersByType)
        {
            // Subtracting the last delegate gives null, and the key goes. Subtracting one that
            // this type doesn't have changes nothing.
            var rest = registered - listener;
            if (rest == null)
                listenersByType.Remove(messageType);
            else
                listenersByType[messageType] = rest;
        }
        return true;
    }

    /// <summary>The listener sees every message that has a listener of its own, before that one.</summary>
    public void RegisterGlobalMessageHandler(OnMessageReceivedDelegate listener) =>
        globalMessageHandlers = globalMessageHandlers - listener + listener;

    public void UnregisterGlobalMessageHandler(OnMessageReceivedDelegate listener) => globalMessageHandlers -= listener;

    /// <summary>The listener sees every message that nobody else wants.</summary>
    public void RegisterUnhandledMessageHandler(OnMessageReceivedDelegate listener) =>
        unhandledMessageHandlers = unhandledMessageHandlers - listener + listener;

    public void UnregisterUnhandledMessageHandler(OnMessageReceivedDelegate listener) => unhandledMessageHandlers -= listener;

    public void Dispatch(Message message)
    {
        // Comes before the choice of a handler, so common answers and unhandled messages count in
        // the sequence too.
        CheckServerSequenceNumber(message);
        if (message.Type == CommonAnswer && commonAnswerProcessor != null)
        {
            // Runs outside Call, so its exceptions go to the caller of Dispatch.
            commonAnswerProcessor(message);
            return;
        }

        if (listenersByType.TryGetValue(message.Type, out var registered))
        {
            // The two calls are guarded apart, so a failing global handler doesn't keep the
            // message from the type's listeners.
            Call(globalMessageHandlers, message, "Global message handling caused an exception");
            Call(registered, message, "Message handling caused an exception");
        }
        else if (unhandledMessageHandlers != null)
            Call(unhandledMessageHandlers, message, "Unhandled message handling caused an exception");
        else
            LogUnhandled(message);
    }

    /// <summary>Expects the numbers of a new session.</summary>
    public void ResetServerSequenceNumber() => lastProcessedServerSequenceNumber = 0;

    /// <summary>Removes all listeners and handlers.</summary>
    public void Clear()
    {
        // The sequence number and SilentMessageTypes stay as they are.
        listeners.Clear();
        listenersByType.Clear();
        globalMessageHandlers = null;
        unhandledMessageHandlers = null;
    }

    private void AddByType(int messageType, OnMessageReceivedDelegate listener)
    {
        listenersByType.TryGetValue(messageType, out var registered);
        listenersByType[messageType] = registered + listener;
    }

    private void CheckServerSequenceNumber(Message message)
    {
        int number = message.ServerSequenceNumber;
        if (number == Message.NOT_ENUMERATED_MESSAGE)
            return;
        // A gap is only reported, and the message still goes to its handlers. After 4, a message
        // numbered 6 logs an error with last 4 and new 6; then 6 is adopted and 7 passes quietly,
        // so one gap gives one error.
        if (number != lastProcessedServerSequenceNumber + 1)
        {
            var parameters = Describe(message);
            parameters.Add(CEParamNameI.SequenceNumberLast, lastProcessedServerSequenceNumber);
            parameters.Add(CEParamNameI.SequenceNumberNew, number);
            SCDebug.Error("MessageDispatcher::Inconsistent server sequence number of the dispatched message", parameters);
        }
        lastProcessedServerSequenceNumber = number;
    }

    private static void Call(OnMessageReceivedDelegate? handlers, Message message, string failure)
    {
        try
        {
            handlers?.Invoke(message);
        }
        catch (Exception e)
        {
            SCDebug.Exception(failure, Describe(message), e);
        }
    }

    private void LogUnhandled(Message message)
    {
        var parameters = Describe(message);
        parameters.Add(CEParamNameS.Contents, message);
        if (SilentMessageTypes.Contains(message.Type))
            SCDebug.Warning("Message was not handled", parameters);
        else
            SCDebug.Error("Message was not handled", parameters);
    }

    private static ClientEventPairList Describe(Message message) => new(0)
    {
        { CEParamNameS.Class, message.GetType().Name },
        { CEParamNameI.MsgType, message.Type },
    };

    /// <summary>
    /// A static method has no target, so its declaring type gives the name. Null is accepted
    /// because Unregister passes on what it was given.
    /// </summary>
    private static string FormatListenerDelegate(OnMessageReceivedDelegate? listener) => listener == null
        ? "null"
        : (listener.Target?.GetType() ?? listener.Method.DeclaringType)?.Name + "." + listener.Method.Name;
}
