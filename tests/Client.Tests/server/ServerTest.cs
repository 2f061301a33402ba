using System.IO;
using LocalServer;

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
}
