using System.Collections.Concurrent;
using System.Diagnostics;
using System.Threading;
using LocalServer;

namespace Client.Tests.Networking;

/// <summary>Runs alone: a crowd takes the time that the others' connections need.</summary>
[CollectionDefinition(nameof(CrowdTests), DisableParallelization = true)]
[Collection(nameof(CrowdTests))]
public sealed class CrowdTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void TwoHundredLogOnAtOnceAndAgainAfterARestart()
    {
        var accountIds = LogOnAtOnce(200);
        Assert.Equal(Enumerable.Range(1, 200), accountIds.Order());
        Assert.Equal(accountIds, LogOnAtOnce(200));
    }

    /// <summary>Starts a server, and returns the accounts of the players in their order.</summary>
    private int[] LogOnAtOnce(int count)
    {
        using var server = new GameServer(new ServerSettings { Port = 23000, HttpPort = 24000, DataFolder = folder });
        int threadsBefore = Process.GetCurrentProcess().Threads.Count;
        int[] accountIds = new int[count];
        var failures = new ConcurrentBag<Exception>();
        using var start = new ManualResetEventSlim();
        var threads = Enumerable.Range(0, count).Select(number => new Thread(() =>
        {
            try
            {
                using var client = new LogonClient(server.Port, "player " + number, number % 2 + 1);
                start.Wait();
                client.LogOn();
                accountIds[number] = client.Configuration.AccountId;
            }
            catch (Exception e)
            {
                failures.Add(e);
            }
        })).ToArray();
        foreach (var thread in threads)
            thread.Start();
        start.Set();
        foreach (var thread in threads)
            thread.Join();

        Assert.Empty(failures);
        Assert.True(TestClient.WaitUntil(() => server.ConnectionCount == 0));
        // Each client had two threads of its own.
        Assert.True(TestClient.WaitUntil(() => Process.GetCurrentProcess().Threads.Count < threadsBefore + 100));
        return accountIds;
    }
}
