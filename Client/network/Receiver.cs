/*
 * Runs the reading half of a connection as a loop that either waits for bytes or takes one whole
 * frame: a header with the length, then a body of that many bytes. The frame reader decrypts the
 * body, reads its type, unzips and deserializes it, in that order. The finished message goes to
 * the receive queue, and the send queue is told of it for its confirmations. Stop and ResetBuffers
 * leave flags that the loop looks at between frames. An exception leaves Cycle for the base class,
 * which calls Finish in every case.
 */
using System.Buffers.Binary;
using System.Net.Sockets;

namespace com.stonecrow.common.network;

/// <summary>
/// Reads frames from the socket and puts their messages into the receive queue. It never calls a
/// handler: the main thread does.
/// </summary>
internal sealed class Receiver : NetworkThread
{
    private const int IdleMilliseconds = 10;

    private readonly ReceiverMessageQueue receiverMessageQueue;
    private readonly SenderMessageQueue senderMessageQueue;
    private readonly IClientMessageDeserializer messageDeserializer;
    private readonly ClientNetworkStreamBuffer streamBuffer;
    private readonly ClientByteBuffer headerBuffer = new(NetworkSettings.HeaderLength);
    private readonly FrameReader frameReader;
    private long timeLastActivity;
    private volatile bool isTerminated;
    private volatile bool needResetBuffers;
    private volatile ReceiverState state;

    public Receiver(Network network, NetworkSocket socket, ReceiverMessageQueue receiverMessageQueue,
        SenderMessageQueue senderMessageQueue, IClientMessageDeserializer messageDeserializer)
        : base(nameof(Receiver), network, socket)
    {
        this.receiverMessageQueue = receiverMessageQueue;
        this.senderMessageQueue = senderMessageQueue;
        this.messageDeserializer = messageDeserializer;
        frameReader = new FrameReader(network.Settings.ZippetMessageTypes, NetworkSettings.ReceiverEncryptedBufferMaxCapacity);
        // With leaveOpen, disposing this buffer in Finish does not close the stream, which belongs
        // to the NetworkSocket.
        streamBuffer = new ClientNetworkStreamBuffer(socket.Socket, socket.Stream, leaveOpen: true)
        {
            ReadTimeout = NetworkSettings.NetworkReadTimeout,
        };
        // Moves the time during a read too, so a long body that comes slowly does not look like
        // silence.
        streamBuffer.OnReadedBytes += () => TimeLastActivity = Utils.GetMilliTicks();
    }

    public override string StateName => state.ToString();

    protected override string SerializationFailure => "Receiver deserialization exception";

    /// <summary>When bytes last came; the greatest number after an error.</summary>
    public long TimeLastActivity
    {
        get => Interlocked.Read(ref timeLastActivity);
        private set => Interlocked.Exchange(ref timeLastActivity, value);
    }

    public AbstractNetworkCryptoProvider CryptoProvider
    {
        set => frameReader.CryptoProvider = value;
    }

    public override void Start()
    {
        // Set before the thread starts, or it could overwrite the state that Cycle has already
        // set.
        state = ReceiverState.Starting;
        base.Start();
    }

    /// <summary>Ends the thread, also in the middle of a frame.</summary>
    public void Stop()
    {
        // The flag ends the loop between frames, while Terminate is for a read under way. The flag
        // goes first, so the loop finds it set afterwards.
        isTerminated = true;
        streamBuffer.Terminate();
    }

    public override void Abort()
    {
        Stop();
        base.Abort();
    }

    /// <summary>
    /// Leaves only a request, because the receiving thread may be using the buffers for a frame
    /// just now.
    /// </summary>
    public void ResetBuffers() => needResetBuffers = true;

    protected override void Cycle()
    {
        state = ReceiverState.Started;
        // Both times begin at now; left at zero, they would read as a very long silence.
        TimeLastMessages = TimeLastActivity = Utils.GetMilliTicks();
        while (!isTerminated)
        {
            if (needResetBuffers)
                ShrinkBuffers();
            if (Socket.Socket.Available == 0)
                WaitForBytes();
            else
                ReceiveFrame();
        }
    }

    protected override void ReportException() => state = ReceiverState.Exception;

    protected override void DoNetworkEvent(NetworkEventType eventType, int socketErrorCode)
    {
        // Set before the base class reports the event, so whoever handles it already reads the
        // final value.
        TimeLastActivity = long.MaxValue;
        base.DoNetworkEvent(eventType, socketErrorCode);
    }

    protected override void Finish()
    {
        streamBuffer.Dispose();
        frameReader.Dispose();
        state = ReceiverState.Terminated;
    }

    private void ShrinkBuffers()
    {
        state = ReceiverState.ResetBuffers;
        // Cleared before the reset, so a request that comes during it leads to another one instead
        // of being lost.
        needResetBuffers = false;
        frameReader.ResetBuffers();
    }

    private void WaitForBytes()
    {
        // Lowered only when no bytes are waiting, so the thread stays busy across frames that
        // follow each other closely.
        IsBusy = false;
        state = ReceiverState.Idle;
        bool isReadable = Socket.Socket.Poll(TimeSpan.FromMilliseconds(IdleWait(IdleMilliseconds)), SelectMode.SelectRead);
        // Poll answers true for waiting bytes and for a closed connection alike. Readable with
        // nothing available therefore means the end.
        if (!isReadable || Socket.Socket.Available > 0)
            return;
        // The sender reports the end, once there is something to send.
        Socket.IsClosedByPeer = true;
        // After the end Poll returns at once, so without this sleep the loop would spin.
        Thread.Sleep(IdleWait(IdleMilliseconds));
    }

    private void ReceiveFrame()
    {
        IsBusy = true;
        state = ReceiverState.IterationStarted;
        long startTime = Utils.GetMilliTicks();
        TimeLastMessages = TimeLastActivity = startTime;

        state = ReceiverState.ReadingHeader;
        headerBuffer.clear();
        Read(headerBuffer, NetworkSettings.HeaderLength);
        state = ReceiverState.DeserializationHeader;
        // The first four header bytes are the length, highest byte first: 00 00 01 02 gives 258.
        int length = BinaryPrimitives.ReadInt32BigEndian(headerBuffer.GetBuffer());
        // A frame of length zero has no body and yields no message, but it has already counted as
        // activity above.
        if (length != 0)
            ReceiveMessage(length, startTime);
        state = ReceiverState.IterationCompleted;
    }

    private void ReceiveMessage(int length, long startTime)
    {
        state = ReceiverState.ReadingBody;
        frameReader.Received.clear();
        Read(frameReader.Received, length);
        TimeLastActivity = Utils.GetMilliTicks();

        state = ReceiverState.DecryptionBody;
        frameReader.Decrypt();
        state = ReceiverState.DeserializationType;
        frameReader.ReadType();
        state = ReceiverState.UnZippingBody;
        frameReader.Unzip();
        state = ReceiverState.DeserializationBody;
        var message = frameReader.Deserialize(messageDeserializer);
        state = ReceiverState.MessageDeserialized;
        // Has to be set before LogMessage, which works out the duration from it.
        message.Meta = new MessageMeta
        {
            StartReceivingTimestamp = startTime,
            EndReceivingTimestamp = Utils.GetMilliTicks(),
        };

        LogMessage(message, length);
        RememberMessage(message);
        // Comes before the queue, so a frame that fails here with an exception never reaches the
        // main thread, though it has been logged.
        frameReader.CheckEnd();
        receiverMessageQueue.AddMessage(message);
        // Told only after the message is queued, so nothing is confirmed that the receive queue
        // does not have yet.
        senderMessageQueue.SetConfirmedClientSequenceNumber(message);
    }

    private void Read(ClientByteBuffer buffer, int length)
    {
        streamBuffer.SetDataAvailable(length);
        buffer.Write(streamBuffer, length);
    }

    private void LogMessage(Message message, int length)
    {
        if (!SCDebug.IsInfoEnabled)
            return;
        // Formatting runs the message's own ToString; an error there is logged and must not end
        // the thread or lose the message.
        try
        {
            SCDebug.InfoFmt("Receiver::Message {0}[type={1}, length in={2}, out={3}, duration={4}]: {5}",
                message.GetType().Name, message.Type, length, frameReader.PayloadLength,
                message.Meta.EndReceivingTimestamp - message.Meta.StartReceivingTimestamp, message);
        }
        catch (Exception e)
        {
            SCDebug.Exception(e);
        }
    }
}
