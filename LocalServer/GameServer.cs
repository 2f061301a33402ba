using System.IO;
using System.Net;
using System.Net.Http;
using System.Net.Sockets;
using System.Threading.Tasks;
using com.stonecrow.common.logging;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;
using LocalServer.Accounts;
using LocalServer.Content;
using LocalServer.Logon;
using LocalServer.Transport;
using LocalServer.Web;

namespace LocalServer;

/// <summary>
/// A server for the players of this machine, in a program of its own or inside the game. It runs from
/// its making to its disposal and can't be reached from anywhere else.
/// </summary>
public sealed class GameServer : IDisposable
{
    private const string AddressFilename = "address";

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    private readonly AccountStore accounts;
    private readonly HttpServer? http;
    private readonly TransportServer? transport;
    private readonly Socket? heartbeats;

    public GameServer(ServerSettings settings)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(settings.Port, TransportSettings.GreatestPort);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(settings.HttpPort, TransportSettings.GreatestPort);
        var content = new ServerContent(settings.ContentFolder ?? BattleContent.FindFolder());
        accounts = new AccountStore(Path.Combine(settings.DataFolder, "accounts"));
        try
        {
            http = new HttpServer(settings.HttpPort);
            transport = new TransportServer(new TransportSettings { Port = settings.Port }, CreateHandlers(content, http.Address));
            heartbeats = TakeHeartbeats(transport.Port);
            http.Serve(new LogonPages(http.Address, transport.Port, accounts).Create());
            File.WriteAllText(Path.Combine(settings.DataFolder, AddressFilename), http.Address.AbsoluteUri);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Where clients find the server that is using the data already, or null.</summary>
    public static Uri? FindRunning(ServerSettings settings)
    {
        try
        {
            var address = new Uri(File.ReadAllText(Path.Combine(settings.DataFolder, AddressFilename)));
            using var client = new HttpClient { Timeout = Patience };
            using var answer = client.Send(new HttpRequestMessage(HttpMethod.Get, new Uri(address, LogonPages.ConnectivityPage)));
            return answer.StatusCode == HttpStatusCode.NoContent ? address : null;
        }
        catch (Exception e) when (e is IOException or UriFormatException or HttpRequestException or TaskCanceledException)
        {
            return null;
        }
    }

    /// <summary>Where clients begin.</summary>
    public Uri Address => http!.Address;

    public int Port => transport!.Port;

    public int ConnectionCount => transport!.ConnectionCount;

    public void Dispose()
    {
        http?.Dispose();
        heartbeats?.Dispose();
        transport?.DisposeAsync().AsTask().Wait();
        accounts.Dispose();
    }

    private MessageHandlers CreateHandlers(ServerContent content, Uri httpAddress)
    {
        var handlers = new MessageHandlers { Fallback = Refuse };
        var commands = new Commands();
        handlers.Register<IdsCommonRequest>(commands.Handle);
        new LoginHandlers(accounts, content.Profile.NewPlayer).Register(handlers, commands);
        new StartHandlers(content, httpAddress).Register(handlers, commands);
        return handlers;
    }

    private static void Refuse(ServerConnection connection, Message message)
    {
        if (RefusingAnswers.Create(message.Type) is { } answer)
            connection.Send(answer);
    }

    /// <summary>Clients also send datagrams to the port. Nobody reads them, but they would take it ill if nobody was there.</summary>
    private static Socket? TakeHeartbeats(int port)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        try
        {
            socket.Bind(new IPEndPoint(IPAddress.Loopback, port));
            return socket;
        }
        catch (SocketException e)
        {
            SCDebug.Info("GameServer::No place for datagrams (" + e.Message + ")");
            socket.Dispose();
            return null;
        }
    }
}
