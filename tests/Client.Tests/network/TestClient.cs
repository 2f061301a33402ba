using System.Diagnostics;
using System.Threading;
using com.stonecrow.common.network;
using com.stonecrow.common.network.cryptography;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.special;

namespace Client.Tests.Networking;

/// <summary>A client without a scene. The thread that makes it has to do everything else with it.</summary>
internal sealed class TestClient : IDisposable
{
    /// <summary>Only ends what hangs: on a busy machine, one of many may wait long for its turn.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);

    public readonly List<Message> Received = [];

    private const int LongestRest = 16;

    // Programs make one pair of keys for their whole run.
    private static readonly RSANetworkCryptoProvider Keys = new();

    public TestClient(NetworkSettings? settings = null)
    {
        Network = new Network("Test", settings ?? new NetworkSettings(), ThreadSafeSerializationManager.CreateOrdinal());
        Network.MessageDispatcher.RegisterUnhandledMessageHandler(Received.Add);
        Network.NetworkEvent += (eventType, code) =>
        {
            LastEvent = (eventType, code);
            EventThread = Thread.CurrentThread;
        };
    }

    public Network Network { get; }

    public string? SessionId { get; private set; }

    public (NetworkEventType Type, int Code) LastEvent { get; private set; }

    public Thread? EventThread { get; private set; }

    /// <summary>Looks again ever more rarely, or hundreds who wait would take the server's time.</summary>
    public static bool WaitUntil(Func<bool> condition)
    {
        var clock = Stopwatch.StartNew();
        for (int rest = 1; !condition(); rest = Math.Min(rest * 2, LongestRest))
        {
            if (clock.Elapsed > Patience)
                return false;
            Thread.Sleep(rest);
        }
        return true;
    }

    public bool Connect(int port)
    {
        var result = Network.ConnectBegin("localhost", port);
        return result.AsyncWaitHandle.WaitOne(Patience) && result.SocketErrorCode == 0;
    }

    /// <summary>False when the connection broke before the message came.</summary>
    public bool TryReceive<TMessage>(out TMessage message, Func<TMessage, bool>? isWanted = null) where TMessage : Message
    {
        TMessage? found = null;
        bool isDecided = WaitUntil(() =>
        {
            Network.ProcessingAllReceivedMessages();
            found = Received.OfType<TMessage>().FirstOrDefault(isWanted ?? (_ => true));
            return found != null || LastEvent.Type != NetworkEventType.None || !Network.IsConnected;
        });
        if (!isDecided)
            throw new TimeoutException("No " + typeof(TMessage).Name + " has come.");
        message = found!;
        return found != null && Received.Remove(found);
    }

    public bool ExchangeKeys()
    {
        Keys.GetKey(out var modulus, out var exponent);
        Network.SendMessageAsync(new RsaDesPacketRequest
        {
            PublicAssimetricKeyModulus = modulus,
            PublicAssimetricKeyExponent = exponent,
        });
        if (!TryReceive<RsaDesPacketAnswer>(out var answer))
            return false;
        lock (Keys)
            Network.SetCryptoProvider(new DESNetworkCryptoProvider(Keys.Decrypt(answer.EncodedSimmetricKey)));
        return true;
    }

    public bool LogIn(int port) => Connect(port) && ExchangeKeys() && LogIn(new LoginRequest(), out _);

    /// <summary>False when the connection broke before the answer came.</summary>
    public bool LogIn(LoginRequest request, out LoginAnswer answer)
    {
        Network.SendMessageAsync(request);
        if (!TryReceive(out answer))
            return false;
        SessionId = answer.SessionId;
        if (answer.Confirm)
            Network.SessionRestored();
        return true;
    }

    /// <summary>Connects again and takes up the session. False when the connection breaks meanwhile.</summary>
    public bool Restore(int port)
    {
        Network.Disconnect(NetworkDisconnectMode.Immediately);
        LastEvent = default;
        if (!Connect(port) || !ExchangeKeys())
            return false;
        Network.SendMessageAsync(new SessionRestoreRequest { SessionId = SessionId });
        if (!TryReceive<SessionRestoreAnswer>(out var answer))
            return false;
        if (!answer.Confirm)
            throw new InvalidOperationException("The session was refused with the status " + answer.Status + ".");
        Network.SessionRestored();
        return true;
    }

    public void Dispose() => Network.Dispose();
}
