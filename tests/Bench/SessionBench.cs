/*
 * Measures log-ons, round trips and message throughput between client and server, and writes the
 * figures as one line of JSON. Run first lets MeasureLogOns load a whole GameServer from many
 * threads. Then it sets up a bare TransportServer with just two handlers and one client, whose
 * requests all go through Exchange: singly for the round trips, in batches for the throughput. The
 * answer handler and Exchange share the counter of answers, so one exchange must be over before
 * the next begins.
 */
using System.Diagnostics;
using System.IO;
using System.Text.Json;
using System.Threading;
using Client.Tests.Networking;
using LocalServer;
using LocalServer.Transport;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.configuration;

namespace Bench;

/// <summary>Client and server in one process, over one encrypted connection.</summary>
internal static class SessionBench
{
    private const int RoundTrips = 20_000;
    private const int Messages = 400_000;
    /// <summary>
    /// Must divide Messages evenly, or the last batch would send more than the figures are divided
    /// by.
    /// </summary>
    private const int MessagesAtOnce = 1_000;
    private const int PlayersAtOnce = 32;
    private const int LogOnsOfEach = 50;

    private static int answers;

    public static void Run()
    {
        SCDebug.SetInstance(new ConsoleDebug(DebugLevel.Error));
        double logOns = MeasureLogOns();
        var handlers = new MessageHandlers();
        // A log-in only opens a session here, with no accounts behind it, so the messages are
        // measured without the game's own work.
        handlers.Register<LoginRequest>((connection, _) => connection.Send(new LoginAnswer { SessionId = connection.OpenSession() }));
        handlers.Register<ChangeNameRequest>((connection, request) => connection.Send(new ChangeNameAnswer { Name = request.Name }));
        var server = new TransportServer(new TransportSettings(), handlers);
        using var client = new TestClient();
        client.LogIn(server.Port);
        var network = client.Network;
        network.MessageDispatcher.Register(MessageTypes.CHANGE_NAME_ANSWER, _ => answers++);

        // One batch goes ahead unmeasured, so that first-time costs such as compiling don't fall
        // on the round trips.
        Exchange(network, MessagesAtOnce);
        double[] times = MeasureRoundTrips(network);
        long allocated = GC.GetTotalAllocatedBytes(precise: true);
        var clock = Stopwatch.StartNew();
        // Sends 400 batches of 1000, each answered in full before the next, so no more than 1000
        // requests are under way.
        for (int sent = 0; sent < Messages; sent += MessagesAtOnce)
            Exchange(network, MessagesAtOnce);
        double seconds = clock.Elapsed.TotalSeconds;
        allocated = GC.GetTotalAllocatedBytes(precise: true) - allocated;

        // Each request brings one answer, so 800,000 messages are counted for 400,000 requests.
        // Bytes are those of the whole process, client and server together.
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            bench = "session",
            logOnsPerSecond = (int)logOns,
            roundTripP50Ms = Math.Round(times[times.Length / 2], 4),
            roundTripP99Ms = Math.Round(times[times.Length * 99 / 100], 4),
            messagesPerSecond = (int)(2 * Messages / seconds),
            allocatedBytesPerMessage = allocated / (2 * Messages),
        }));
        network.Disconnect(NetworkDisconnectMode.Immediately);
        server.DisposeAsync().AsTask().Wait();
    }

    /// <summary>Players who already have an account log on again and again, many at the same time.</summary>
    private static double MeasureLogOns()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        using var server = new GameServer(new ServerSettings { DataFolder = folder });
        int count = 0;
        // The place beyond the players is for this thread, which starts the clock when all have
        // arrived.
        using var start = new Barrier(PlayersAtOnce + 1);
        var players = Enumerable.Range(0, PlayersAtOnce).Select(number => new Thread(() =>
        {
            using var client = new LogonClient(server.Port, "player " + number);
            // The first log-on is made before the barrier, so that the timed ones find the account
            // already there.
            client.LogOn();
            start.SignalAndWait();
            for (int i = 0; i < LogOnsOfEach; i++)
                client.LogOn();
            Interlocked.Add(ref count, LogOnsOfEach);
        })).ToArray();
        foreach (var player in players)
            player.Start();
        start.SignalAndWait();
        var clock = Stopwatch.StartNew();
        // After the joins each thread has added its share, so count is complete: 32 * 50 = 1600.
        foreach (var player in players)
            player.Join();
        double seconds = clock.Elapsed.TotalSeconds;
        Directory.Delete(folder, true);
        return count / seconds;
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
        // Sorted for the caller, which picks its percentiles by index.
        Array.Sort(times);
        return times;
    }

    private static void Exchange(Network network, int count)
    {
        // Starting from 0 is right only because the previous call waited for all its answers; a
        // late one would be counted here.
        answers = 0;
        for (int i = 0; i < count; i++)
            network.SendMessageAsync(new ChangeNameRequest { Name = "a name" });
        while (answers < count)
        {
            // Received messages are handled by this call, and the thread gives way only when it
            // reports that there were none.
            if (!network.ProcessingAllReceivedMessages())
                Thread.Yield();
        }
    }
}
