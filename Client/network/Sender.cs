namespace com.stonecrow.common.network;

/// <summary>
/// Writes the messages of the send queue to the socket, and heartbeats when nothing has passed
/// for a while.
/// </summary>
internal sealed class Sender : NetworkThread
{
    private const int IdleMilliseconds = 30;

    private static readonly byte[] HeartbeatFrame = new byte[NetworkSettings.HeaderLength];

    private readonly ReceiverMessageQueue receiverMessageQueue;
    private readonly SenderMessageQueue senderMessageQueue;
    private readonly IClientMessageSerializer messageSerializer;
    private readonly ClientExpandableByteBuffer decryptedBuffer = FrameWriter.CreateBuffer(
        NetworkSettings.SenderDecryptedBufferDefaultCapacity, NetworkSettings.SenderDecryptedBufferMaxCapacity);
    private readonly FrameWriter frameWriter;
    private readonly HeartBeat heartBeat;
    private volatile SenderTerminateMode terminateMode;
    private volatile bool needResetBuffers;
    private volatile SenderState state;

    public Sender(Network network, NetworkSocket socket, ReceiverMessageQueue receiverMessageQueue,
        SenderMessageQueue senderMessageQueue, IClientMessageSerializer messageSerializer)
        : base(nameof(Sender), network, socket)
    {
        this.receiverMessageQueue = receiverMessageQueue;
        this.senderMessageQueue = senderMessageQueue;
        this.messageSerializer = messageSerializer;
        frameWriter = new FrameWriter(network.Settings.ZippetMessageTypes, NetworkSettings.SenderDecryptedBufferMaxCapacity);
        heartBeat = new HeartBeat(network.Settings.HeartBeatSource);
    }

    private enum SenderTerminateMode
    {
        None,
        WithExpectation,
        Immediately,
    }

    public override string StateName => state.ToString();

    protected override string SerializationFailure => "Sender serialization exception";

    public AbstractNetworkCryptoProvider CryptoProvider
    {
        set => frameWriter.CryptoProvider = value;
    }

    public override void Start()
    {
        state = SenderState.Starting;
        base.Start();
    }

    /// <summary>Ends the thread, either once the queue is empty or after the message in hand.</summary>
    public void Stop(NetworkDisconnectMode disconnectMode)
    {
        terminateMode = disconnectMode == NetworkDisconnectMode.Immediately
            ? SenderTerminateMode.Immediately
            : SenderTerminateMode.WithExpectation;
        senderMessageQueue.Wake();
    }

    public override void Abort()
    {
        terminateMode = SenderTerminateMode.Immediately;
        base.Abort();
        senderMessageQueue.Wake();
        senderMessageQueue.SessionBroken(SendMessageAsyncResultStatus.ConnectionError);
    }

    public void ResetBuffers() => needResetBuffers = true;

    protected override void Cycle()
    {
        state = SenderState.Started;
        TimeLastMessages = Utils.GetMilliTicks();
        while (terminateMode != SenderTerminateMode.Immediately)
        {
            if (needResetBuffers)
                ShrinkBuffers();

            var info = senderMessageQueue.GetMessage();
            if (info != null)
            {
                if (!CheckConnection(info.Message))
                    return;
                SendMessage(info);
                continue;
            }

            IsBusy = false;
            if (terminateMode != SenderTerminateMode.None)
                return;
            SendHeartbeat();
            state = SenderState.Idle;
            senderMessageQueue.WaitForMessage(IdleWait(IdleMilliseconds));
        }
    }

    protected override void ReportException() => state = SenderState.Exception;

    protected override void Finish()
    {
        decryptedBuffer.Dispose();
        frameWriter.Dispose();
        heartBeat.Dispose();
        senderMessageQueue.SessionBroken(SendMessageAsyncResultStatus.ConnectionError);
        state = SenderState.Terminated;
    }

    private void ShrinkBuffers()
    {
        state = SenderState.ResetBuffers;
        needResetBuffers = false;
        decryptedBuffer.clear();
        decryptedBuffer.Capacity = NetworkSettings.SenderDecryptedBufferDefaultCapacity;
        frameWriter.ResetBuffers();
    }

    private bool CheckConnection(Message message)
    {
        state = SenderState.CheckConnection;
        var connectionStatus = Network.ConnectionStatus;
        if (connectionStatus == NetworkConnectionStatus.Connected)
            return true;
        if (Socket.IsAborted)
            return false;

        SCDebug.WarningFmt("Sender::Message could not be sent because connection was unexpectedly broken (connectionStatus={0}): Message {1}[type={2}]: {3}",
            connectionStatus, message.GetType().Name, message.Type, message);
        DoNetworkEvent(NetworkEventType.ConnectionError, Network.SocketErrorDisconnected);
        return false;
    }

    private void SendMessage(SendMessageInfo info)
    {
        IsBusy = true;
        state = SenderState.IterationStarted;
        var message = info.Message;
        message.ServerSequenceNumber = receiverMessageQueue.LastReceivedServerSequenceNumber;

        state = SenderState.SerializationBody;
        FrameWriter.Serialize(message, messageSerializer, decryptedBuffer);
        frameWriter.Begin(decryptedBuffer);
        int plainLength = frameWriter.PayloadLength;
        if (message is AICommCRC order)
            DigestOrderTest.Check(order, decryptedBuffer);

        state = SenderState.ZippingBody;
        frameWriter.Compress();
        state = SenderState.EncryptionBody;
        frameWriter.Encrypt();
        state = SenderState.SerializationHeader;
        var frame = frameWriter.Complete();

        state = SenderState.SendMessage;
        Socket.Stream.Write(frame.Array!, frame.Offset, frame.Count);
        state = SenderState.MessageSended;
        TimeLastMessages = Utils.GetMilliTicks();

        LogMessage(info, plainLength, frameWriter.PayloadLength);
        RememberMessage(message);
        state = SenderState.IterationCompleted;
    }

    private void SendHeartbeat()
    {
        if (Utils.GetMilliTicks() - Socket.Stream.TimeLastActivity < Network.Settings.HeartbeatTimeout)
            return;
        Socket.Stream.Write(HeartbeatFrame, 0, HeartbeatFrame.Length);
        heartBeat.SendRequse();
    }

    private static void LogMessage(SendMessageInfo info, int plainLength, int length)
    {
        if (!SCDebug.IsInfoEnabled || info.Message is Ping)
            return;
        try
        {
            SCDebug.InfoFmt("Sender::Message {0}[type={1}, length in={2}, out={3}, duration={4}]: {5}",
                info.Message.GetType().Name, info.Message.Type, plainLength, length, Utils.GetMilliTicks() - info.Time, info.Message);
        }
        catch (Exception e)
        {
            SCDebug.Exception(e);
        }
    }
}
