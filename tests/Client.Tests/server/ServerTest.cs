using System.IO;
using System.Text.Json.Nodes;
using LocalServer;
using com.stonecrow.vyr.messages.common;

namespace Client.Tests.Networking;

/// <summary>A server of its own, and ada, who has come to her main screen.</summary>
public abstract class ServerTest : IDisposable
{
    private protected readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private protected readonly GameServer server;
    private protected readonly LogonClient ada;

    protected ServerTest()
    {
        server = new GameServer(new ServerSettings { DataFolder = folder });
        ada = new LogonClient(server.Port, "ada");
        ada.LogOn();
    }

    public virtual void Dispose()
    {
        ada.Dispose();
        server.Dispose();
        Directory.Delete(folder, true);
    }

    internal static void Turn(GameServer server, Action<World> work) => server.World.Loop.Call(() =>
    {
        server.World.Turn(() => work(server.World));
        return true;
    }).GetAwaiter().GetResult();

    /// <summary>What the server says to a command of ada's.</summary>
    private protected IdsCommonAnswer Ask(string command, JsonObject parameters) =>
        ada.Ask<IdsCommonAnswer>(new IdsCommonRequest { Command = command, Params = parameters.ToJsonString() });

    /// <summary>The result of a command that isn't refused.</summary>
    private protected JsonNode Command(string command, JsonObject parameters) => JsonNode.Parse(Ask(command, parameters).Result)!;
}
