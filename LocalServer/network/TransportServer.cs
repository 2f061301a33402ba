/*
 * Listens on a loopback port and runs one task for each accepted client. The constructor binds the
 * socket, starts the accept loop and posts Watch to the work loop. From then on AcceptAsync hands
 * sockets to Start, which registers a ServerConnection and its running task in the shared
 * dictionary, and RunAsync takes it out when the connection ends. Watch goes round on the work
 * loop, checking connections and clearing old sessions. Disposal stops accepting first and then
 * waits for the connections.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace LocalServer.Transport;

/// <summary>
/// Accepts clients on this machine and on no other, and runs their connections until it is disposed.
/// </summary>
public sealed class TransportServer : IAsyncDisposable
{
    private static readonly TimeSpan WatchInterval = TimeSpan.FromMilliseconds(100);

    private readonly Socket listener;
    private readonly ConcurrentDictionary<ServerConnection, Task> connections = [];
    private readonly Task accepting;
    /// <summary>
    /// Only a loop created here is disposed here; one passed in stays with its owner.
    /// </summary>
    private readonly bool ownsLoop;

    /// <summary>The handlers run on the loop, which has to outlive this server. Without one it has its own.</summary>
    public TransportServer(TransportSettings settings, MessageHandlers handlers, WorkLoop? loop = null)
    {
        Settings = settings;
        Handlers = handlers;
        listener = Listen(settings.Port);
        ownsLoop = loop == null;
        Loop = loop ?? new WorkLoop("Transport");
        accepting = AcceptAsync();
        // Posted instead of called, because Watch sets an alarm and After may only be used on the
        // loop's own thread.
        Loop.Post(Watch);
    }

    public WorkLoop Loop { get; }

    public TransportSettings Settings { get; }

    public MessageHandlers Handlers { get; }

    public SessionRegistry Sessions { get; } = new();

    /// <summary>
    /// Read from the socket, since Listen may have moved past Settings.Port.
    /// </summary>
    public int Port => ((IPEndPoint)listener.LocalEndPoint!).Port;

    public int ConnectionCount => connections.Count;

    public async ValueTask DisposeAsync()
    {
        listener.Dispose();
        // Once this ends no further connection can be added, so the closing below reaches them
        // all.
        await accepting;
        foreach (var connection in connections.Keys)
            connection.Close();
        await Task.WhenAll(connections.Values);
        if (ownsLoop)
            Loop.Dispose();
    }

    private static Socket Listen(int firstPort)
    {
        // Tries one port after another: if 10096 is taken, 10097 is next. At the greatest port the
        // filter no longer matches and the exception reaches the constructor's caller.
        for (int port = firstPort; ; port++)
        {
            var listener = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
            try
            {
                listener.Bind(new IPEndPoint(IPAddress.Loopback, port));
                listener.Listen();
                return listener;
            }
            catch (SocketException e) when (port < TransportSettings.GreatestPort
                // Ports that Windows has set aside, for virtual machines for example, are refused.
                && e.SocketErrorCode is SocketError.AddressAlreadyInUse or SocketError.AccessDenied)
            {
                listener.Dispose();
            }
        }
    }

    private async Task AcceptAsync()
    {
        while (true)
        {
            Socket socket;
            try
            {
                socket = await listener.AcceptAsync();
            }
            catch (Exception e) when (e is ObjectDisposedException or SocketException { SocketErrorCode: SocketError.OperationAborted })
            {
                // Disposing the listener ends the pending accept this way, so it counts as a
                // normal end.
                return;
            }
            catch (SocketException e)
            {
                SCDebug.Warning("TransportServer::A client could not be accepted", e);
                // The pause keeps a lasting error from turning this into a busy loop.
                await Task.Delay(WatchInterval);
                continue;
            }
            Start(socket);
        }
    }

    private void Start(Socket socket)
    {
        if (connections.Count >= Settings.MaxConnections)
        {
            SCDebug.Warning("TransportServer::Too many connections");
            socket.Close();
            return;
        }
        socket.NoDelay = true;
        var connection = new ServerConnection(this, socket);
        // Created cold, so that the connection is in the dictionary before it runs. Otherwise a
        // short run could remove its entry before it was added, and the entry would stay.
        var run = new Task<Task>(() => RunAsync(connection));
        connections[connection] = run.Unwrap();
        run.Start(TaskScheduler.Default);
    }

    private async Task RunAsync(ServerConnection connection)
    {
        await connection.RunAsync();
        connections.TryRemove(connection, out _);
    }

    private void Watch()
    {
        // Set again first, so that an exception below costs one round and not the whole watch.
        Loop.After(WatchInterval, Watch);
        long now = WorkLoop.Now;
        foreach (var (connection, _) in connections)
            connection.Watch(now);
        Sessions.RemoveOld(now, Settings.SessionLifetime, Handlers.Ended);
    }
}
