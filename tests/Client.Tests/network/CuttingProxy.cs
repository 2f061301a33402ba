/*
 * Accepts connections on a free loopback port and pairs each with a new connection to the real
 * server. AcceptAsync takes one entry of the queue per accepted client and starts two ForwardAsync
 * loops, one per direction, each with its own byte limit. The loop that reaches its limit first
 * closes both sockets and so ends the other loop. Both sockets go into a shared list, guarded by
 * its own lock, through which Cut can close them from the test's thread.
 */
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace Client.Tests.Networking;

/// <summary>Stands between client and server and cuts each connection after a given number of bytes.</summary>
internal sealed class CuttingProxy : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Queue<(int FromClient, int FromServer)> limits;
    private readonly List<Socket> sockets = [];
    private readonly int serverPort;

    public CuttingProxy(int serverPort, IEnumerable<(int FromClient, int FromServer)> limits)
    {
        this.serverPort = serverPort;
        this.limits = new Queue<(int, int)>(limits);
        listener.Start();
        _ = AcceptAsync();
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>Cuts all connections at once, wherever they are.</summary>
    public void Cut()
    {
        lock (sockets)
        {
            foreach (var socket in sockets)
                socket.Close();
            sockets.Clear();
        }
    }

    /// <summary>The cuts that are still to come.</summary>
    public int CutsLeft => limits.Count;

    /// <summary>
    /// Stopping the listener makes the pending accept throw, and that ends AcceptAsync.
    /// </summary>
    public void Dispose() => listener.Dispose();

    private async Task AcceptAsync()
    {
        while (true)
        {
            Socket client;
            try
            {
                client = await listener.AcceptSocketAsync();
            }
            catch (Exception e) when (e is SocketException or ObjectDisposedException)
            {
                return;
            }
            var server = new Socket(SocketType.Stream, ProtocolType.Tcp);
            await server.ConnectAsync(IPAddress.Loopback, serverPort);
            lock (sockets)
                sockets.AddRange([client, server]);
            // Once the queue is empty, later connections get a limit of int.MaxValue in both
            // directions.
            var limit = limits.TryDequeue(out var next) ? next : (int.MaxValue, int.MaxValue);
            _ = ForwardAsync(client, server, limit.Item1);
            _ = ForwardAsync(server, client, limit.Item2);
        }
    }

    private static async Task ForwardAsync(Socket from, Socket to, int limit)
    {
        byte[] buffer = new byte[4096];
        try
        {
            while (limit > 0)
            {
                // Reading at most the remaining limit makes the cut exact: with 5000, the reads
                // take up to 4096 bytes and then no more than what is left.
                int count = await from.ReceiveAsync(buffer.AsMemory(0, Math.Min(buffer.Length, limit)));
                if (count == 0)
                    break;
                // A send may take only part of the bytes, so it repeats until all of them have
                // left.
                for (int sent = 0; sent < count;)
                    sent += await to.SendAsync(buffer.AsMemory(sent, count - sent));
                limit -= count;
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // The other direction was cut first.
        }
        from.Close();
        to.Close();
    }
}
