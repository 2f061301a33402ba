using System.IO;
using LocalServer;
using LocalServer.Battles;
using LocalServer.Transport;
using LocalServer.Web;

namespace Walks;

/// <summary>The real server, on free ports. It comes back on the same ones, which no other walk takes meanwhile.</summary>
internal sealed class WalkServer : IDisposable
{
    private const int FirstPort = 11000, PortsOfWalk = 40;

    private readonly FileStream claim;
    private ServerSettings settings;
    private GameServer? server;

    public WalkServer(string dataFolder)
    {
        claim = ClaimPorts(FirstPort, out int port);
        // Every run brings the same prizes, tasks, maps and battles.
        var chance = new Random(1);
        settings = new ServerSettings { Port = port, HttpPort = port + 10, DataFolder = dataFolder, Chance = chance };
        Start();
        Address = server!.Address;
        settings = new ServerSettings { Port = server.Port, HttpPort = Address.Port, DataFolder = dataFolder, Chance = chance };
    }

    public Uri Address { get; }

    public string DataFolder => settings.DataFolder;

    /// <summary>A file of the operator's; the server never meets it half written.</summary>
    public void Write(string file, string text) => Do(_ => File.WriteAllText(Path.Combine(DataFolder, file), text));

    /// <summary>For use within <see cref="Do"/> and <see cref="Ask"/>.</summary>
    public BattleHall Battles => server!.Battles;

    public void Start() => server = new GameServer(settings);

    public void Stop()
    {
        server?.Dispose();
        server = null;
    }

    /// <summary>Runs a turn of the server: to give an account what the story begins with, or to look at what was booked.</summary>
    public T Ask<T>(Func<World, T> work) => server!.World.Loop.Call(() =>
    {
        T result = default!;
        server.World.Turn(() => result = work(server.World));
        return result;
    }).GetAwaiter().GetResult();

    public void Do(Action<World> work) => Ask(world =>
    {
        work(world);
        return true;
    });

    /// <summary>Closes the connection of that account's main session, as a bad line would. The server has noticed when this returns.</summary>
    public void Cut(int accountId = 1)
    {
        var session = Ask(world => world.PlayerOf(accountId)!.Session);
        var line = session.Connection!;
        line.Close();
        SpinWait.SpinUntil(() => session.Connection != line);
    }

    /// <summary>The same for his connection to a battle.</summary>
    public void CutBattle(int accountId)
    {
        var battle = Ask(_ => Battles.BattleOf(accountId)!);
        battle.Post(() => battle.Seats.Find(seat => seat.AccountId == accountId)!.Session!.Connection!.Close());
    }

    public static Digest LastDigest(RunningBattle battle)
    {
        var digest = new System.Threading.Tasks.TaskCompletionSource<Digest>();
        battle.Post(() => digest.SetResult(Digest.Of(battle.Model.CrcLast)));
        return digest.Task.Result;
    }

    /// <summary>From now on the server answers that kind of request in this way, and all others as ever.</summary>
    public void Script<TRequest>(Action<ServerConnection, TRequest> answer) where TRequest : Message => server!.Handlers.Script = (connection, message) =>
    {
        if (message is TRequest request)
            answer(connection, request);
        return message is TRequest;
    };

    /// <summary>The next request of that kind is carried out, but the connection breaks before its answer.</summary>
    public void CutAt<TRequest>() where TRequest : Message => Precede<TRequest>(connection =>
    {
        EndScript();
        connection.Close();
    });

    /// <summary>From now on the server does this before it answers that kind of request as ever.</summary>
    public void Precede<TRequest>(Action<ServerConnection> deed) where TRequest : Message => server!.Handlers.Script = (connection, message) =>
    {
        if (message is TRequest)
            deed(connection);
        return false;
    };

    /// <summary>Another answer for the page whose path ends so. Without a reply the request stays open.</summary>
    public void ScriptPage(string path, Func<HttpReply?> answer) => server!.Http.Script = request =>
        !request.Url.AbsolutePath.EndsWith(path) ? null : answer() is { } reply ? Task.FromResult(reply) : new TaskCompletionSource<HttpReply>().Task;

    public void EndScript() => (server!.Handlers.Script, server.Http.Script) = (null, null);

    public void Dispose()
    {
        Stop();
        claim.Dispose();
    }

    private static FileStream ClaimPorts(int first, out int port)
    {
        try
        {
            port = first;
            return new FileStream(Path.Combine(Path.GetTempPath(), $"walk-ports-{first}"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return ClaimPorts(first + PortsOfWalk, out port);
        }
    }
}
