using System.Diagnostics;
using System.Text.Json;
using System.Threading;
using LocalServer.Transport;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.common.network.cryptography;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.configuration;
using com.stonecrow.vyr.messages.special;

namespace Bench;

/// <summary>Client and server in one process, over one encrypted connection.</summary>
internal static class SessionBench
{
    private const int RoundTrips = 20_000;
    private const int Messages = 400_000;
    private const int MessagesAtOnce = 1_000;

    private static int answers;

    public static void Run()
    {
        SCDebug.SetInstance(new ConsoleDebug(DebugLevel.Warning));
        var handlers = new MessageHandlers();
        handlers.Register<LoginRequest>((connection, _) => connection.Send(new LoginAnswer { SessionId = connection.OpenSession() }));
        handlers.Register<ChangeNameRequest>((connection, request) => connection.Send(new ChangeNameAnswer { Name = request.Name }));
        var server = new TransportServer(new TransportSettings(), handlers);
        using var network = Connect(server.Port);
        network.MessageDispatcher.Register(MessageTypes.CHANGE_NAME_ANSWER, _ => answers++);

        Exchange(network, MessagesAtOnce);
        double[] times = MeasureRoundTrips(network);
        long allocated = GC.GetTotalAllocatedBytes(precise: true);
        var clock = Stopwatch.StartNew();
        for (int sent = 0; sent < Messages; sent += MessagesAtOnce)
            Exchange(network, MessagesAtOnce);
        double seconds = clock.Elapsed.TotalSeconds;
        allocated = GC.GetTotalAllocatedBytes(precise: true) - allocated;

        Console.WriteLine(JsonSerializer.Serialize(new
        {
            bench = "session",
            roundTripP50Ms = Math.Round(times[times.Length / 2], 4),
            roundTripP99Ms = Math.Round(times[times.Length * 99 / 100], 4),
            messagesPerSecond = (int)(2 * Messages / seconds),
            allocatedBytesPerMessage = allocated / (2 * Messages),
        }));
        network.Disconnect(NetworkDisconnectMode.Immediately);
        server.DisposeAsync().AsTask().Wait();
    }

    private static Network Connect(int port)
    {
        var network = new Network("Bench", new NetworkSettings(), ThreadSafeSerializationManager.CreateOrdinal());
        network.ConnectBegin("localhost", port).AsyncWaitHandle.WaitOne();
        using var rsa = new RSANetworkCryptoProvider();
        rsa.GetKey(out var modulus, out var exponent);
        var keys = Ask<RsaDesPacketAnswer>(network, new RsaDesPacketRequest
        {
            PublicAssimetricKeyModulus = modulus,
            PublicAssimetricKeyExponent = exponent,
        });
        network.SetCryptoProvider(new DESNetworkCryptoProvider(rsa.Decrypt(keys.EncodedSimmetricKey)));
        Ask<LoginAnswer>(network, new LoginRequest());
        network.SessionRestored();
        return network;
    }

    private static TAnswer Ask<TAnswer>(Network network, Message request) where TAnswer : Message, new()
    {
        TAnswer? answer = null;
        OnMessageReceivedDelegate listener = message => answer = (TAnswer)message;
        network.MessageDispatcher.Register(new TAnswer().Type, listener);
        network.SendMessageAsync(request);
        while (answer == null)
            network.ProcessingOneReceivedMessage();
        network.MessageDispatcher.Unregister(listener);
        return answer;
    }

    private static double[] MeasureRoundTrips(Network network)
    {
        double[] times = new double[RoundTrips];
        for (int i = 0; i < RoundTrips; i++)
        {
            long start = Stopwatch.GetTimestamp();
            Exchange(network, 1);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times;
    }

    private static void Exchange(Network network, int count)
    {
        answers = 0;
        for (int i = 0; i < count; i++)
            network.SendMessageAsync(new ChangeNameRequest { Name = "a name" });
        while (answers < count)
        {
            if (!network.ProcessingAllReceivedMessages())
                Thread.Yield();
        }
    }
}
