/*
 * Carries one client's messages over a socket with two tasks that run side by side. RunAsync reads
 * frames, decodes them and hands them to the server's loop, where Take lets the session drop
 * repeats and Handle deals with key exchange and session restore or calls the registered handler.
 * SendAllAsync sleeps until Wake, then drains the session's queue into compressed and, once there
 * is a key, encrypted frames. Both tasks and the loop share the session field, which login or a
 * restore can replace. Watch checks the time stamps that both tasks leave behind, and a failure on
 * either side shuts the socket down, which makes RunAsync clean up.
 */
using System.Buffers.Binary;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Channels;
using System.Threading.Tasks;
using com.stonecrow.common.network;
using com.stonecrow.common.network.cryptography;
using com.stonecrow.vyr.messages.special;

namespace LocalServer.Transport;

/// <summary>
/// One TCP connection. It belongs to a session of its own until it logs in or takes up an older
/// session. Whatever a peer does wrong ends this connection and nothing else.
/// </summary>
public sealed class ServerConnection
{
    private const int LargeFrame = 64 * 1024;
    private const int FirstReceive = 8 * 1024;
    private const int GreatestKeyLength = 512;
    /// <summary>
    /// Stands in the two "started" fields while no frame is under way in that direction.
    /// </summary>
    private const long Never = -1;

    /// <summary>So many bytes of one client may wait for the loop.</summary>
    private const int GreatestBacklog = 8 * 1024;

    /// <summary>
    /// Its length field reads zero, which the receiving side takes for a frame without payload.
    /// </summary>
    private static readonly byte[] HeartbeatFrame = new byte[NetworkSettings.HeaderLength];

    private readonly TransportServer server;
    private readonly TransportSettings settings;
    private readonly Socket socket;
    private readonly FrameReader reader;
    private readonly FrameWriter writer;
    private readonly byte[] header = new byte[NetworkSettings.HeaderLength];
    /// <summary>
    /// Holds one signal at most and drops the rest. That suffices, because the sender empties the
    /// whole queue for each signal.
    /// </summary>
    private readonly Channel<bool> wakeUps =
        Channel.CreateBounded<bool>(new BoundedChannelOptions(1) { FullMode = BoundedChannelFullMode.DropWrite });
    private AbstractNetworkCryptoProvider? cryptoProvider;
    /// <summary>
    /// Used by the receiving task alone; once true, frames are no longer inspected before
    /// decryption.
    /// </summary>
    private bool isEncryptedByClient;
    private volatile Session session;
    private volatile bool isHeartbeatDue;
    private long timeReceived = WorkLoop.Now;
    private long timeSent = WorkLoop.Now;
    /// <summary>
    /// Set when the first bytes of a frame arrive, so an idle wait between frames doesn't count as
    /// slow.
    /// </summary>
    private long timeReceivingStarted = Never;
    private long timeSendingStarted = Never;
    private long timePinged = WorkLoop.Now;
    /// <summary>
    /// Bytes handed to the loop since the receiving task last waited for it.
    /// </summary>
    private int backlog;

    internal ServerConnection(TransportServer server, Socket socket)
    {
        this.server = server;
        this.socket = socket;
        settings = server.Settings;
        session = new Session(settings, this);
        reader = new FrameReader(settings.ZippetMessageTypes, settings.MaxReceivedLength);
        writer = new FrameWriter(settings.ZippetMessageTypes, settings.MaxSentLength);
    }

    public Session Session => session;

    public void Send(Message message) => session.Send(message);

    /// <summary>Opens a session of its own for a client that has just logged in, and returns its secret.</summary>
    public string OpenSession()
    {
        if (session.Id != null)
        {
            // The client has started anew and its codec remembers nothing.
            session.Detach(this);
            // Detached first, since End closes whatever connection the session still holds, and
            // this one goes on with the new session.
            session.End();
            session = new Session(settings, this);
        }
        return server.Sessions.Open(session);
    }

    /// <summary>
    /// Takes up an older session: sends the answer and then all that the client has missed. False
    /// when there is no such session any more; then the answer wasn't sent.
    /// </summary>
    public bool ResumeSession(string? sessionId, Message request, Message answer)
    {
        var resumed = server.Sessions.Find(sessionId);
        if (resumed == null || !resumed.Resume(this, request, answer))
            return false;
        // Leave works on the session field, so it must run before the field changes. When a client
        // resumes the session it already has here, leaving would detach the connection that was
        // just attached.
        if (resumed != session)
            Leave();
        session = resumed;
        // Resume fills the queue without a signal, and the sender finds those messages only once
        // the field points to the resumed session.
        Wake();
        return true;
    }

    public Session? FindSession(string? sessionId) => server.Sessions.Find(sessionId);

    /// <summary>The status with which a client is refused that can't have this session back.</summary>
    public sbyte RefusalOf(string? sessionId) => server.Sessions.RefusalOf(sessionId);

    /// <summary>Ends the connection. What has been sent still arrives.</summary>
    public void Close()
    {
        try
        {
            // This makes a pending receive end, and RunAsync then does the rest. The socket isn't
            // disposed here, because both tasks may still be using it.
            socket.Shutdown(SocketShutdown.Both);
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // The other end was faster.
        }
    }

    internal async Task RunAsync()
    {
        var sending = SendAllAsync();
        try
        {
            // Left by an exception alone; a peer that closes its end causes one in ReceiveAsync.
            while (true)
                await ReceiveFrameAsync();
        }
        catch (Exception e)
        {
            LogEnd(e);
        }
        // The order matters: the shutdown and the completed channel let the sender finish, and it
        // has to be finished before socket and writer are disposed. Leave goes through the loop
        // because handlers run there.
        Close();
        wakeUps.Writer.Complete();
        await sending;
        socket.Dispose();
        await server.Loop.Call(Leave);
        reader.Dispose();
        writer.Dispose();
    }

    /// <summary>Tells the connection that there may be something to send.</summary>
    internal void Wake() => wakeUps.Writer.TryWrite(true);

    /// <summary>Called every now and then: ends what takes too long and keeps the client from doubting.</summary>
    internal void Watch(long now)
    {
        // A peer that trickles single bytes keeps timeReceived fresh, so the time for a whole
        // frame is limited too, in both directions.
        if (now - Volatile.Read(ref timeReceived) > settings.SilenceTimeout.TotalMilliseconds ||
            IsLate(Volatile.Read(ref timeReceivingStarted), now) || IsLate(Volatile.Read(ref timeSendingStarted), now))
        {
            Close();
            return;
        }
        long quiet = now - Volatile.Read(ref timeSent);
        // Counting from the last ping as well spaces pings by the interval; otherwise each call
        // would send another while the client stays silent.
        long silence = now - Math.Max(Volatile.Read(ref timeReceived), timePinged);
        // A ping carries the latest acknowledgement, as Session.Take writes it into each message
        // that leaves. Being unnumbered, it needs none in return.
        if ((quiet >= settings.AcknowledgementDelay.TotalMilliseconds && session.OwesAcknowledgement) ||
            (silence >= settings.PingInterval.TotalMilliseconds && session.Id != null))
        {
            timePinged = now;
            Send(new Ping());
        }
        else if (quiet >= settings.HeartbeatInterval.TotalMilliseconds)
        {
            // Set before the signal, or the sender could use up the signal without seeing the
            // flag.
            isHeartbeatDue = true;
            Wake();
        }
    }

    /// <summary>
    /// Detach comes first so that it also runs for a session without an id. Left is raised just for
    /// a logged-in session that no other connection has taken up. Runs on the loop.
    /// </summary>
    private bool Leave()
    {
        bool hasLeft = session.Detach(this) && session.Id != null;
        if (hasLeft)
            server.Handlers.Left?.Invoke(session);
        return hasLeft;
    }

    /// <summary>
    /// Without the first test an idle direction would look late: Never is -1, so the difference
    /// would be now + 1.
    /// </summary>
    private bool IsLate(long timeStarted, long now) =>
        timeStarted != Never && now - timeStarted > settings.FrameTimeout.TotalMilliseconds;

    private async ValueTask ReceiveFrameAsync()
    {
        await ReceiveAsync(header);
        int length = BinaryPrimitives.ReadInt32BigEndian(header);
        if (length == 0)
        {
            // The header has started the clock, and no payload follows that would stop it.
            Volatile.Write(ref timeReceivingStarted, Never);
            return;
        }
        // A payload holds at least the four bytes of its type, so lengths such as 3 or -1 end the
        // connection before any payload is read.
        if (length < sizeof(int) || length > settings.MaxReceivedLength)
            throw new NetworkException("ServerConnection::Illegal length of a frame (length=" + length + ")");

        reader.Received.clear();
        await ReceivePayloadAsync(length);
        // Stopped before decoding, so that time spent waiting for the loop isn't held against the
        // client.
        Volatile.Write(ref timeReceivingStarted, Never);
        if (!IsPremature())
            await PassOnAsync(Decode(), length);
    }

    /// <summary>Until there is a session each message may change how the next one is read, so the loop is waited for.</summary>
    private async ValueTask PassOnAsync(Message message, int length)
    {
        // Remembered because the field may change before the loop gets to the message; Take then
        // compares.
        var sender = session;
        backlog += length;
        // With three frames of 3000 bytes, the first two are posted at 3000 and 6000. The third
        // makes 9000, over the limit of 8192, so reading pauses until the loop has taken it.
        if (sender.Id != null && backlog < GreatestBacklog)
        {
            server.Loop.Post(() => Take(sender, message));
            return;
        }
        backlog = 0;
        await server.Loop.Call(() => Take(sender, message));
    }

    private async ValueTask ReceivePayloadAsync(int length)
    {
        // Memory grows with what has really come, not with what the peer has announced.
        byte[] piece = new byte[Math.Min(length, FirstReceive)];
        while (reader.Received.Length < length)
        {
            // An announced length of 20000 comes in pieces of 8192, 8192 and 3616 bytes.
            int count = Math.Min(piece.Length, length - reader.Received.Length);
            await ReceiveAsync(piece.AsMemory(0, count));
            reader.Received.Write(piece, 0, count);
        }
    }

    private async ValueTask ReceiveAsync(Memory<byte> bytes)
    {
        while (!bytes.IsEmpty)
        {
            int count = await socket.ReceiveAsync(bytes, SocketFlags.None);
            // Zero bytes mean that the peer has closed its end.
            if (count == 0)
                throw new SocketException((int)SocketError.Disconnecting);
            long now = WorkLoop.Now;
            Volatile.Write(ref timeReceived, now);
            // Header and payload share this start, so the limit holds for the frame as a whole.
            if (timeReceivingStarted == Never)
                Volatile.Write(ref timeReceivingStarted, now);
            bytes = bytes[count..];
        }
    }

    /// <summary>
    /// After a reconnection, commands that were waiting in the client may overtake the exchange of
    /// keys and come in the clear. Nobody waits for their answers.
    /// </summary>
    private bool IsPremature()
    {
        if (!settings.HasKeyExchange || isEncryptedByClient)
            return false;
        // The payload is still as it came, so the type is legible here if the frame is in the
        // clear.
        int messageType = BinaryPrimitives.ReadInt32BigEndian(reader.Received.GetBuffer());
        if (messageType == MessageTypes.COMMON_REQUEST)
            return true;
        // The request for the key arrives while there is no provider and leaves this false. The
        // first frame after it that isn't dropped sets it.
        isEncryptedByClient = cryptoProvider != null;
        return false;
    }

    /// <summary>
    /// The type is checked before unzipping and deserializing, so a refused message costs little
    /// and doesn't touch the session's codec memory. What is thrown here ends the connection
    /// through RunAsync.
    /// </summary>
    private Message Decode()
    {
        reader.Decrypt();
        reader.ReadType();
        if (settings.HasKeyExchange && cryptoProvider == null && reader.MessageType != MessageTypes.RSA_DES_STARTING_PACKET_REQUEST)
            throw new NetworkException("ServerConnection::Message before the exchange of keys (type=" + reader.MessageType + ")");
        var current = session;
        if (!IsForTransport(reader.MessageType) && !server.Handlers.Admits(reader.MessageType, current.Id != null))
            throw new NetworkException("ServerConnection::A client may not send this (type=" + reader.MessageType + ")");
        reader.Unzip();
        var message = reader.Deserialize(current.SerializationManager);
        reader.CheckEnd();
        return message;
    }

    private static bool IsForTransport(int messageType) => messageType is
        MessageTypes.RSA_DES_STARTING_PACKET_REQUEST or MessageTypes.SESSION_RESTORE_REQUEST or MessageTypes.PING or MessageTypes.CHECK_SOCKET;

    private bool Take(Session sender, Message message)
    {
        // A posted message may find its session ended or moved to another connection. Accept comes
        // last because it records the message's number, which a stale message must not do.
        if (sender.Connection != this || sender.IsEnded || !sender.Accept(message))
            return false;
        try
        {
            Handle(message);
        }
        catch (Exception e)
        {
            LogEnd(e);
            // Failures in key exchange or restore cost the connection but not the session; those
            // of handlers are caught in CallHandler.
            Close();
        }
        return true;
    }

    private void Handle(Message message)
    {
        switch (message)
        {
            case RsaDesPacketRequest request:
                ExchangeKeys(request);
                break;
            case SessionRestoreRequest request:
                // On success ResumeSession has already queued the answer ahead of the missed
                // messages, so just the refusal is sent here.
                if (ResumeSession(request.SessionId, request, new SessionRestoreAnswer()))
                    server.Handlers.Returned?.Invoke(session);
                else
                    Send(new SessionRestoreAnswer { Status = RefusalOf(request.SessionId) });
                break;
            // Nothing is left to do: the arrival has renewed timeReceived, and Accept has read the
            // acknowledgement.
            case Ping or CheckSocket:
                break;
            default:
                CallHandler(message);
                break;
        }
    }

    private void CallHandler(Message message)
    {
        try
        {
            server.Handlers.Handle(this, message);
        }
        catch (Exception e)
        {
            // The client would wait in vain for what the handler has left undone.
            SCDebug.Exception("ServerConnection::Message handling caused an exception (type=" + message.Type + ")", e);
            // Also closes the connection. If the session had ended before, its earlier status
            // stays.
            session.End(SessionRestoreAnswer.STATUS_EXCEPTION);
        }
    }

    private void ExchangeKeys(RsaDesPacketRequest request)
    {
        // Allows one exchange per connection, with a modulus of 1 to 512 bytes and an exponent of
        // 1 to 8; null fails the patterns as well.
        if (cryptoProvider != null || request.PublicAssimetricKeyModulus is not { Length: > 0 and <= GreatestKeyLength } modulus ||
            request.PublicAssimetricKeyExponent is not { Length: > 0 and <= sizeof(long) } exponent)
            throw new NetworkException("ServerConnection::Illegal request for a key");

        byte[] key = DESNetworkCryptoProvider.GenerateKey();
        sbyte[] encodedKey = RSANetworkCryptoProvider.Encrypt(key, modulus, exponent);
        cryptoProvider = new DESNetworkCryptoProvider(key);
        // Before login the receiving task waits for the loop, so it sees this provider before it
        // reads the next frame.
        reader.CryptoProvider = cryptoProvider;
        Send(new RsaDesPacketAnswer { EncodedSimmetricKey = encodedKey });
    }

    private async Task SendAllAsync()
    {
        try
        {
            while (await wakeUps.Reader.WaitToReadAsync())
            {
                // Taken before the queue is drained, so a message that arrives meanwhile leaves a
                // new signal.
                wakeUps.Reader.TryRead(out _);
                // The field is read anew each time, since a restore may replace the session
                // between two messages.
                while (session.Take(this) is { } data)
                    await SendAsync(data);
                if (!isHeartbeatDue)
                    continue;
                isHeartbeatDue = false;
                await SendAsync(HeartbeatFrame);
            }
        }
        catch (Exception e)
        {
            LogEnd(e);
            // Shuts the socket down so that the receiving task ends too.
            Close();
        }
    }

    private async ValueTask SendAsync(OutgoingMessageData data)
    {
        writer.Begin(data.CreateView());
        // Compression has to precede encryption, because encrypted bytes hardly shrink.
        writer.Compress();
        // The answer with the key is the last message in the clear.
        if (data.MessageType != MessageTypes.RSA_DES_STARTING_PACKET_ANSWER && cryptoProvider != null)
        {
            writer.CryptoProvider = cryptoProvider;
            writer.Encrypt();
        }
        var frame = writer.Complete();
        await SendAsync(frame);
        if (frame.Count > LargeFrame)
            writer.ResetBuffers();
    }

    private async ValueTask SendAsync(ReadOnlyMemory<byte> frame)
    {
        Volatile.Write(ref timeSendingStarted, WorkLoop.Now);
        // The socket may accept just part of the frame, so the remainder is offered again.
        while (!frame.IsEmpty)
            frame = frame[await socket.SendAsync(frame, SocketFlags.None)..];
        Volatile.Write(ref timeSendingStarted, Never);
        Volatile.Write(ref timeSent, WorkLoop.Now);
    }

    private static void LogEnd(Exception exception)
    {
        // Broken or closed sockets are an everyday end; anything else, such as an illegal frame,
        // is logged as a warning.
        if (exception is SocketException or ObjectDisposedException)
            SCDebug.Debug("ServerConnection::Connection has ended (" + exception.Message + ")");
        else
            SCDebug.Warning("ServerConnection::Connection was given up", exception);
    }
}
