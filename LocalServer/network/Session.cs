using System.Collections.Frozen;
using com.stonecrow.common.network;

namespace LocalServer.Transport;

/// <summary>
/// What the server knows of one client while it comes and goes: the codec's memory, the numbers of
/// both ends and the messages that the client hasn't acknowledged. Any thread may send; messages
/// are written and leave in the order of the calls.
/// </summary>
public sealed class Session
{
    /// <summary>The status with which the restore of an unknown session is refused.</summary>
    public const sbyte NotFound = SessionRestoreAnswer.STATUS_SESSION_WAS_NOT_FOUND;

    private const int SmallMessage = 256;

    // These answer requests that the client repeats by itself after a cut, so old ones would only
    // confuse it. None of them may carry entities: the codec would take a lost one for received.
    private static readonly FrozenSet<int> UnnumberedTypes =
    [
        MessageTypes.RSA_DES_STARTING_PACKET_ANSWER,
        MessageTypes.LOGIN_ANSWER,
        MessageTypes.REGISTRATION_ANSWER,
        MessageTypes.SESSION_RESTORE_ANSWER,
        MessageTypes.RETURN_FROM_BATTLE_ANSWER,
        MessageTypes.PING,
        MessageTypes.TIME_SYNC_ANSWER,
        MessageTypes.LOGIN_TO_BATTLE_ANSWER,
        MessageTypes.BATTLE_SESSION_RESTORE_ANSWER,
    ];

    private readonly TransportSettings settings;
    private readonly object syncRoot = new();
    private readonly Queue<OutgoingMessageData> waiting = [];
    private readonly Queue<OutgoingMessageData> unconfirmed = [];
    private ServerConnection? connection;
    private int serverSequenceNumber;
    private int confirmedServerSequenceNumber;
    private int receivedClientSequenceNumber = OutgoingMessageData.Unnumbered;
    private int acknowledgedClientSequenceNumber = OutgoingMessageData.Unnumbered;
    private long pendingBytes;
    private bool isEnded;

    internal Session(TransportSettings settings, ServerConnection connection)
    {
        this.settings = settings;
        this.connection = connection;
    }

    /// <summary>By this secret the client finds its session again; null until it has logged in.</summary>
    public string? Id { get; private set; }

    public ThreadSafeSerializationManager SerializationManager { get; } = ThreadSafeSerializationManager.CreateOrdinal();

    /// <summary>What the handlers know of the client; null until they have let it in.</summary>
    public object? Client { get; set; }

    /// <summary>The client's connection, or null while it is away.</summary>
    public ServerConnection? Connection
    {
        get
        {
            lock (syncRoot)
                return connection;
        }
    }

    /// <summary>What the client is told when it comes back after the end.</summary>
    internal sbyte EndStatus { get; private set; } = NotFound;

    /// <summary>When the client went away.</summary>
    internal long TimeAway { get; private set; }

    /// <summary>
    /// Sends a message. While the client is away, numbered messages wait for it and others are lost.
    /// A message object belongs to one call at a time.
    /// </summary>
    public void Send(Message message)
    {
        lock (syncRoot)
        {
            bool isNumbered = Id != null && !UnnumberedTypes.Contains(message.Type);
            if (isEnded || (!isNumbered && connection == null))
                return;
            try
            {
                Enqueue(Write(message, isNumbered));
            }
            catch (NetworkSerializationException)
            {
                // The codec may remember entities that the client will never see.
                EndLocked();
                throw;
            }
            if (pendingBytes > settings.MaxPendingBytes)
            {
                SCDebug.Warning("Session::Too much waits for the client, the session ends");
                EndLocked();
            }
            connection?.Wake();
        }
    }

    /// <summary>Ends the session: the client has to log in anew.</summary>
    public void End(sbyte status = NotFound)
    {
        lock (syncRoot)
        {
            if (!isEnded)
                EndStatus = status;
            EndLocked();
        }
    }

    public bool IsEnded
    {
        get
        {
            lock (syncRoot)
                return isEnded;
        }
    }

    internal void Open(string id) => Id = id;

    /// <summary>
    /// Takes note of a received message. False for one that has come before: the client sends all
    /// again that wasn't acknowledged when the connection broke.
    /// </summary>
    internal bool Accept(Message message)
    {
        lock (syncRoot)
        {
            // Until it has a session here, the client still acknowledges the messages of its last one.
            if (Id != null)
                Confirm(message.ServerSequenceNumber);
            int number = message.ClientSequenceNumber;
            if (number == OutgoingMessageData.Unnumbered)
                return true;
            if (number <= receivedClientSequenceNumber)
                return false;
            receivedClientSequenceNumber = number;
            return true;
        }
    }

    /// <summary>
    /// Goes on over a new connection: first the answer, then all that the client hasn't received.
    /// False when the client has forgotten more than the server still keeps.
    /// </summary>
    internal bool Resume(ServerConnection newConnection, Message request, Message answer)
    {
        ServerConnection? oldConnection;
        lock (syncRoot)
        {
            int received = Math.Max(request.ServerSequenceNumber, 0);
            if (isEnded || received < confirmedServerSequenceNumber || received > serverSequenceNumber)
                return false;
            Confirm(request.ServerSequenceNumber);
            (oldConnection, connection) = (connection, newConnection);

            var numbered = unconfirmed.Concat(waiting)
                .Where(data => data.ServerSequenceNumber != OutgoingMessageData.Unnumbered).ToArray();
            unconfirmed.Clear();
            waiting.Clear();
            pendingBytes = 0;
            Enqueue(Write(answer, isNumbered: false));
            foreach (var data in numbered)
                Enqueue(data);
        }
        if (oldConnection != newConnection)
            oldConnection?.Close();
        return true;
    }

    /// <summary>Takes the next message that has to leave over the connection, or null.</summary>
    internal OutgoingMessageData? Take(ServerConnection sender)
    {
        lock (syncRoot)
        {
            if (sender != connection || !waiting.TryDequeue(out var data))
                return null;
            if (data.ServerSequenceNumber == OutgoingMessageData.Unnumbered)
                pendingBytes -= data.Length;
            else
                unconfirmed.Enqueue(data);
            acknowledgedClientSequenceNumber = receivedClientSequenceNumber;
            data.SetAcknowledgement(receivedClientSequenceNumber);
            return data;
        }
    }

    /// <summary>Whether the client still waits to hear that its messages have come, and nothing else will tell it.</summary>
    internal bool OwesAcknowledgement
    {
        get
        {
            lock (syncRoot)
                return Id != null && waiting.Count == 0 && acknowledgedClientSequenceNumber != receivedClientSequenceNumber;
        }
    }

    /// <summary>False when another connection has taken the session up already.</summary>
    internal bool Detach(ServerConnection oldConnection)
    {
        lock (syncRoot)
        {
            if (connection != oldConnection)
                return false;
            connection = null;
            TimeAway = WorkLoop.Now;
            return true;
        }
    }

    private OutgoingMessageData Write(Message message, bool isNumbered)
    {
        int number = isNumbered ? serverSequenceNumber + 1 : OutgoingMessageData.Unnumbered;
        message.ServerSequenceNumber = number;
        var buffer = FrameWriter.CreateBuffer(SmallMessage, settings.MaxSentLength);
        int acknowledgementPosition = FrameWriter.Serialize(message, SerializationManager, buffer);
        if (isNumbered)
            serverSequenceNumber = number;
        return new OutgoingMessageData(message.Type, number, buffer, acknowledgementPosition);
    }

    private void Enqueue(OutgoingMessageData data)
    {
        waiting.Enqueue(data);
        pendingBytes += data.Length;
    }

    private void Confirm(int number)
    {
        if (number > serverSequenceNumber)
            return;
        while (unconfirmed.TryPeek(out var data) && data.ServerSequenceNumber <= number)
        {
            pendingBytes -= unconfirmed.Dequeue().Length;
            confirmedServerSequenceNumber = data.ServerSequenceNumber;
        }
    }

    private void EndLocked()
    {
        isEnded = true;
        waiting.Clear();
        unconfirmed.Clear();
        pendingBytes = 0;
        connection?.Close();
    }
}
