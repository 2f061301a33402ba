using System.Net.Sockets;

namespace com.stonecrow.common.network;

public delegate void NetworkEventDelegate(NetworkEventType eventType, int socketErrorCode);

/// <summary>
/// One connection to one game server, with all that lives as long as the session: queues, numbers,
/// handlers and the codec's memory. It can be broken and opened again any number of times. The
/// thread that made it owns it; others may send and read its state.
/// </summary>
public sealed partial class Network : IDisposable
{
    public const int SocketErrorFailed = -999;
    public const int SocketErrorDisconnected = -998;
    public const int SocketErrorDisposed = -997;
    public const int SocketErrorAborted = -996;
    public const int SocketErrorException = -995;

    private readonly string prefix;
    private readonly Lock connectionLock = new();
    private readonly Thread ownerThread = Thread.CurrentThread;
    private readonly ReceiverMessageQueue receiverMessageQueue = new();
    private readonly SenderMessageQueue senderMessageQueue;
    private readonly MessageDispatcher messageDispatcher;
    private volatile bool isDisposed;
    private volatile NetworkState state;
    private volatile NetworkAddress? address;
    private volatile NetworkInfo? networkInfo;
    private volatile NetworkConnectionAsyncResult? connectionAsyncResult;
    private volatile Socket? tcpClient;
    private volatile NetworkSocket? socket;
    private volatile Receiver? receiver;
    private volatile Sender? sender;

    public Network(string name, NetworkSettings settings, ThreadSafeSerializationManager serializationManager)
    {
        Name = name;
        prefix = "Network[" + name + "]";
        Settings = settings;
        SerializationManager = serializationManager;
        senderMessageQueue = new SenderMessageQueue(settings);
        messageDispatcher = new MessageDispatcher(settings.CommonAnswerProcessor);
    }

    /// <summary>Raised on the threads of the connection. Subscribers only take note.</summary>
    public event NetworkEventDelegate? NetworkEvent;

    public string Name { get; }

    public NetworkSettings Settings { get; }

    public ThreadSafeSerializationManager SerializationManager { get; }

    public NetworkMessageListener? NetworkMessageListener { get; set; }

    /// <summary>Changes with every connect, disconnect and disposal.</summary>
    public int Version { get; private set; }

    /// <summary>Where the connection goes, or null without one.</summary>
    public NetworkAddress? Address => address;

    public bool IsDisposed => isDisposed;

    public NetworkState State
    {
        get
        {
            CheckDisposed();
            return state;
        }
    }

    public MessageDispatcher MessageDispatcher
    {
        get
        {
            CheckDisposed();
            return messageDispatcher;
        }
    }

    /// <summary>Both ends of the connection, or null without one.</summary>
    public NetworkInfo? NetworkInfo
    {
        get
        {
            CheckDisposed();
            CheckThread();
            if (networkInfo == null && tcpClient is { } client)
                networkInfo = CreateNetworkInfo(client);
            return networkInfo;
        }
    }

    /// <summary>Whether the connection stands, also in the middle of a message.</summary>
    public NetworkConnectionStatus TrueConnectionStatus
    {
        get
        {
            CheckDisposed();
            return socket?.ConnectionStatus ?? NetworkConnectionStatus.SocketIsNull;
        }
    }

    /// <summary>Takes a connection that is in the middle of a message for connected.</summary>
    public NetworkConnectionStatus ConnectionStatus =>
        IsReceiverBusy || IsSenderBusy ? NetworkConnectionStatus.Connected : TrueConnectionStatus;

    public bool IsTrueConnected => TrueConnectionStatus == NetworkConnectionStatus.Connected;

    public bool IsConnected => ConnectionStatus == NetworkConnectionStatus.Connected;

    public bool IsReceiverBusy => LiveReceiver?.IsBusy ?? false;

    public bool IsSenderBusy => LiveSender?.IsBusy ?? false;

    public long TimeLastReceivedMessages => LiveReceiver?.TimeLastMessages ?? 0;

    public long TimeLastReceiverActivity => LiveReceiver?.TimeLastActivity ?? 0;

    public long TimeLastSendedMessages => LiveSender?.TimeLastMessages ?? 0;

    public Type? LastReceivedMessageClass => LiveReceiver?.LastMessageClass;

    public Type? LastSendedMessageClass => LiveSender?.LastMessageClass;

    private Receiver? LiveReceiver
    {
        get
        {
            CheckDisposed();
            return receiver;
        }
    }

    private Sender? LiveSender
    {
        get
        {
            CheckDisposed();
            return sender;
        }
    }

    public SessionStatus GetSessionStatus() => senderMessageQueue.GetSessionStatus();

    /// <summary>Encrypts and decrypts all following messages of this connection; the next one starts in the clear.</summary>
    public void SetCryptoProvider(AbstractNetworkCryptoProvider provider)
    {
        CheckDisposed();
        if (receiver is { } currentReceiver)
            currentReceiver.CryptoProvider = provider;
        if (sender is { } currentSender)
            currentSender.CryptoProvider = provider;
    }

    /// <summary>Lets the messages out that were held back.</summary>
    public void SessionRestored()
    {
        CheckDisposed();
        CheckThread();
        senderMessageQueue.SessionRestored();
    }

    /// <summary>Holds numbered messages back until the session is restored.</summary>
    public void SessionBroken()
    {
        CheckDisposed();
        CheckThread();
        senderMessageQueue.SessionBroken(SendMessageAsyncResultStatus.ConnectionError);
    }

    public void SendMessageAsync(Message message)
    {
        CheckDisposed();
        senderMessageQueue.SendMessageAsync(message);
    }

    public ISendMessageAsyncResult SendMessageAsync(
        Message message, object? state, SendMessageAsyncCallbackDelegate? callback)
    {
        CheckDisposed();
        return senderMessageQueue.SendMessageAsync(message, state, callback);
    }

    /// <summary>Blocks until the outcome is final: for numbered messages until the server has acknowledged them.</summary>
    public SendMessageResultStatus SendMessage(Message message, int timeout)
    {
        var result = SendMessageAsync(message, null, null);
        if (result.IsCompleted || result.AsyncWaitHandle.WaitOne(timeout))
            return (SendMessageResultStatus)result.ResultStatus;
        LogTimeout(nameof(SendMessage), message, timeout);
        return SendMessageResultStatus.Timeouted;
    }

    /// <summary>Blocks until anything is known of the message.</summary>
    public SendMessageResultStatus SendMessageUnreliable(Message message, int timeout)
    {
        var reported = new ManualResetEventSlim();
        var result = SendMessageAsync(message, null, _ => reported.Set());
        if (result.IsCompleted || reported.Wait(timeout))
            return (SendMessageResultStatus)result.ResultStatus;
        LogTimeout(nameof(SendMessageUnreliable), message, timeout);
        return SendMessageResultStatus.Timeouted;
    }

    /// <summary>Hands one received message to its handlers; false when there is none.</summary>
    public bool ProcessingOneReceivedMessage()
    {
        CheckDisposed();
        CheckThread();
        return receiverMessageQueue.GetMessage() is { } message && Dispatch(message);
    }

    /// <summary>Handles one message and, if it has the given type, all of that type right behind it.</summary>
    public bool ProcessingOneTypeReceivedMessages(int messageType)
    {
        CheckDisposed();
        CheckThread();
        if (receiverMessageQueue.GetMessage() is not { } message)
            return false;
        Dispatch(message);
        while (message.Type == messageType && receiverMessageQueue.PeekMessage()?.Type == messageType)
            Dispatch(receiverMessageQueue.GetMessage()!);
        return true;
    }

    public bool ProcessingAllReceivedMessages()
    {
        bool isAny = false;
        while (ProcessingOneReceivedMessage())
            isAny = true;
        return isAny;
    }

    /// <summary>Gives back the memory that large messages have taken.</summary>
    public void ResetBuffers()
    {
        CheckDisposed();
        receiver?.ResetBuffers();
        sender?.ResetBuffers();
        SerializationManager.ResetBuffers();
    }

    /// <summary>Forgets the session, for a new logon over the same object. Handlers and numbers of sent messages stay.</summary>
    public void ResetNetwork()
    {
        CheckDisposed();
        CheckThread();
        SerializationManager.Clear();
        bool hadMessages = receiverMessageQueue.Clear();
        senderMessageQueue.Reset();
        messageDispatcher.ResetServerSequenceNumber();
        if (hadMessages)
            SCDebug.Debug(prefix + "::Delete all received messages");
    }

    /// <summary>Tells errors that a new connection may mend from those of the socket itself.</summary>
    public static NetworkEventType GetNetworkEventType(int socketErrorCode) => (SocketError)socketErrorCode switch
    {
        SocketError.AddressNotAvailable or
        SocketError.NetworkDown or
        SocketError.NetworkUnreachable or
        SocketError.NetworkReset or
        SocketError.ConnectionAborted or
        SocketError.ConnectionReset or
        SocketError.NotConnected or
        SocketError.Shutdown or
        SocketError.TimedOut or
        SocketError.ConnectionRefused or
        SocketError.HostDown or
        SocketError.HostUnreachable or
        SocketError.SystemNotReady or
        SocketError.NotInitialized or
        SocketError.Disconnecting or
        SocketError.HostNotFound => NetworkEventType.ConnectionError,
        _ => NetworkEventType.SocketError,
    };

    /// <summary>Takes note of an error that one of the threads has met.</summary>
    internal void DoNetworkEvent(NetworkEventType eventType, int socketErrorCode)
    {
        CheckDisposed();
        try
        {
            NetworkEvent?.Invoke(eventType, socketErrorCode);
        }
        catch (Exception e)
        {
            SCDebug.Exception(e);
        }
        senderMessageQueue.SessionBroken(eventType switch
        {
            NetworkEventType.ConnectionError or NetworkEventType.SocketError => SendMessageAsyncResultStatus.ConnectionError,
            NetworkEventType.SerializationError => SendMessageAsyncResultStatus.SerializationError,
            _ => throw new ArgumentOutOfRangeException(nameof(eventType), eventType, null),
        });
    }

    private bool Dispatch(Message message)
    {
        messageDispatcher.Dispatch(message);
        return true;
    }

    private static NetworkInfo? CreateNetworkInfo(Socket client)
    {
        try
        {
            return client.Connected ? new NetworkInfo(client) : null;
        }
        catch (Exception e)
        {
            SCDebug.Warning(e.ToString());
            return null;
        }
    }

    private void CheckDisposed() => ObjectDisposedException.ThrowIf(isDisposed, this);

    private void CheckThread()
    {
        if (Thread.CurrentThread != ownerThread)
            throw new NetworkException(prefix + "::Method must be called always from the same thread", new ClientEventPairList(0)
            {
                { CEParamNameS.ExpectedThread, ownerThread.ToThreadNameNullable() },
                { CEParamNameS.CurrentThread, Thread.CurrentThread.ToThreadNameNullable() },
            });
    }

    private void LogTimeout(string operation, Message message, int timeout) =>
        SCDebug.Warning(prefix + "." + operation + "::Timeout of sending a message has expired (class=" +
            message.GetType().Name + ", type=" + message.Type + ", timeout=" + timeout + ")");
}
