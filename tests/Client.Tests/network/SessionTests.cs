/*
 * Tests the network stack from end to end: a TestClient speaks over real sockets to a TestServer,
 * in one test through a proxy that cuts the connection. The tests log in, send, and then receive
 * on their own thread, while sending happens on another one. They check that messages arrive once
 * and in order across breaks, that threads end with their connection, and that quiet, silent and
 * restarted peers are told apart. A broken connection shows as a false result of TryReceive, after
 * which Restore connects anew and takes up the session.
 */
using System.Net.Sockets;
using System.Threading;
using LocalServer.Transport;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.special;
using com.stonecrow.vyr.messages.configuration;
using com.stonecrow.vyr.messages.events;

namespace Client.Tests.Networking;

public class SessionTests
{
    [Fact]
    public void MessagesPassEncryptedAndAreAcknowledged()
    {
        using var server = new TestServer();
        using var client = new TestClient();
        Assert.True(client.LogIn(server.Port));

        Thread? senderThread = null;
        // The callback runs on the sending thread, which is the only way to get hold of it here;
        // the first call is kept.
        var result = client.Network.SendMessageAsync(new ChangeNameRequest { Name = "Ада" }, "state", _ => senderThread ??= Thread.CurrentThread);
        Assert.True(client.TryReceive<ChangeNameAnswer>(out var answer));
        Assert.Equal("Ада", answer.Name);
        // The answer alone doesn't complete the result. It is completed once the request's number
        // is confirmed, which may be a moment later.
        Assert.True(result.AsyncWaitHandle.WaitOne(TestClient.Patience));
        Assert.Equal(SendMessageAsyncResultStatus.Delivered, result.ResultStatus);

        client.Network.Disconnect(NetworkDisconnectMode.WithExpectation);
        Assert.Equal(NetworkState.None, client.Network.State);
        Assert.False(senderThread!.IsAlive);
        // The server learns of the closed socket in its own time, so this has to be waited for.
        Assert.True(TestClient.WaitUntil(() => server.ConnectionCount == 0));
    }

    [Fact]
    public void LateThreadsEndWithTheirConnection()
    {
        using var server = new TestServer();
        using var client = new TestClient();
        Assert.True(client.LogIn(server.Port));

        var owner = Thread.CurrentThread;
        bool isLate = false;
        Thread? senderThread = null;
        SCDebug.Logged += NoteLateThread;
        client.Network.SendMessageAsync(new ChangeNameRequest(), null, _ =>
        {
            if (senderThread != null)
                return;
            senderThread = Thread.CurrentThread;
            // Holds the sending thread until the owner has logged that threads still work and then
            // blocks. Disconnect thus really has to wait for a late thread, and the check below
            // shows that it did.
            SpinWait.SpinUntil(() => isLate && owner.ThreadState.HasFlag(ThreadState.WaitSleepJoin));
        });
        Assert.True(TestClient.WaitUntil(() => senderThread != null));
        client.Network.Disconnect(NetworkDisconnectMode.Immediately);
        SCDebug.Logged -= NoteLateThread;

        Assert.True(isLate);
        Assert.False(senderThread!.IsAlive);
        // A disconnection that the client asked for itself raises no event.
        Assert.Equal(NetworkEventType.None, client.LastEvent.Type);

        // The log is shared by the whole process, so only lines written by this test's own thread
        // count.
        void NoteLateThread(DebugLevel level, string text) =>
            isLate |= Thread.CurrentThread == owner && text.Contains("Threads are still working");
    }

    [Fact]
    public void CutsNeitherLoseNorRepeatMessages()
    {
        // The log-on passes first; after that no place is safe, the exchange of keys included.
        int[] cuts = [900, 2, 5, 60, 99, 130, 160, 190, 901, 902, 903, 907, 911, 950, 1000, 1003, 1024, 1100, 1333];
        // Each number is used twice, once for either side of the pair, with int.MaxValue leaving
        // the other side unlimited: 19 numbers make 38 limits.
        var limits = cuts.Select(cut => (cut, int.MaxValue)).Concat(cuts.Select(cut => (int.MaxValue, cut)));
        string[] names = Enumerable.Range(0, 2000).Select(i => "name " + i).ToArray();

        using var server = new TestServer();
        using var proxy = new CuttingProxy(server.Port, limits);
        using var client = new TestClient();
        Assert.True(client.LogIn(proxy.Port));

        var medals = new List<string>();
        foreach (string name in names)
            client.Network.SendMessageAsync(new ChangeNameRequest { Name = name });
        // The server sends the reward after the answer with the name, so when the last reward is
        // here, all names are too. They stay in Received, because only rewards are taken out.
        while (medals.Count < names.Length)
        {
            if (client.TryReceive<ActionEventRewardNotification>(out var reward))
                medals.Add(reward.Gold + reward.Medal.Name);
            else
                while (!client.Restore(proxy.Port))
                    Thread.Sleep(1);
        }

        Assert.Equal(0, proxy.CutsLeft);
        Assert.Equal(names, client.Received.OfType<ChangeNameAnswer>().Select(answer => answer.Name));
        // The fifth name, i = 4, gives "4medal 1". Only the first of three rewards carries its
        // medal in full, so right names also show that the others still find it after a cut.
        Assert.Equal(Enumerable.Range(0, names.Length).Select(i => i + "medal " + i / 3), medals);
        Assert.Equal(names, server.AppliedNames);
    }

    [Fact]
    public void QuietConnectionsStayAliveAndSilentOnesEnd()
    {
        using var server = new TestServer(() => new TransportSettings
        {
            Port = 21500,
            HeartbeatInterval = TimeSpan.FromMilliseconds(200),
            SilenceTimeout = TimeSpan.FromSeconds(5),
        });
        using var receiver = new HeartbeatReceiver();
        using var client = new TestClient(new NetworkSettings { HeartbeatTimeout = 100, HeartBeatSource = receiver });
        using var silent = new TcpClient("127.0.0.1", server.Port);
        Assert.True(client.Connect(server.Port));
        long start = client.Network.TimeLastReceiverActivity;

        byte[] heartbeats = new byte[1024];
        int length = 0;
        // The silent socket never writes. Read returns 0 when the server closes the connection,
        // which ends the loop after about the five seconds of SilenceTimeout.
        for (int count; (count = silent.GetStream().Read(heartbeats, length, heartbeats.Length - length)) > 0;)
            length += count;

        // About 25 intervals of 200 ms fit into the five seconds; the wide range allows for a busy
        // machine.
        Assert.InRange(length, 4, 200);
        Assert.All(heartbeats, b => Assert.Equal(0, b));
        Assert.True(client.Network.IsTrueConnected);
        // The client received no message meanwhile, so the heartbeats alone have moved this time
        // forward.
        Assert.True(client.Network.TimeLastReceiverActivity > start);
        Assert.Equal("{\"profileId\":7,\"Source\":\"Main\"}", receiver.Receive());
    }

    [Fact]
    public void AClientThatOnlyListensIsAskedForASignOfLife()
    {
        using var server = new TestServer(() => new TransportSettings { Port = 21550, PingInterval = TimeSpan.FromMilliseconds(200) });
        using var client = new TestClient();
        Assert.True(client.LogIn(server.Port));

        Assert.True(client.TryReceive<Ping>(out _));
    }

    [Fact]
    public void PortsThatTheSystemKeepsArePassedOver()
    {
        Assert.SkipWhen(Environment.IsPrivilegedProcess, "An administrator gets every port");
        // Where ports below 1024 are reserved, the search that starts at 1020 has to go on to one
        // that is free to use, and Port tells which.
        using var server = new TestServer(() => new TransportSettings { Port = 1020 });
        using var client = new TestClient();
        Assert.True(client.Connect(server.Port));
    }

    [Fact]
    public void SessionIsNotFoundAfterRestartOfServer()
    {
        using var client = new TestClient();
        // A port of its own, so that nobody takes it while the server is away.
        int port = Random.Shared.Next(30000, 32000);
        using (var server = new TestServer(() => new TransportSettings { Port = port }))
        {
            // The server may have moved on from the port it was given, so the real one is read
            // back for the restart.
            port = server.Port;
            Assert.True(client.LogIn(port));
        }
        client.Network.Disconnect(NetworkDisconnectMode.Immediately);
        Assert.False(client.Connect(port));

        using var restarted = new TestServer(() => new TransportSettings { Port = port });
        Assert.Equal(port, restarted.Port);
        // Keys are needed before any request, but there is no log-in, so the new server has opened
        // no session.
        Assert.True(client.Connect(port) && client.ExchangeKeys());
        client.Network.SendMessageAsync(new SessionRestoreRequest { SessionId = "gone" });
        Assert.True(client.TryReceive<SessionRestoreAnswer>(out var answer));
        Assert.Equal(SessionRestoreAnswer.STATUS_SESSION_WAS_NOT_FOUND, answer.Status);
    }
}
