using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.ember.network;
using com.stonecrow.vyr.config;
using Engine;

namespace Client.Tests.Networking;

/// <summary>A connector with its frames, its connection, its log, and a web that it takes for the internet.</summary>
internal sealed class ConnectorRig : IDisposable
{
    private static readonly int WebPort = FindPort();

    private readonly HeadlessPlatform platform = new(1280, 720);
    private readonly EngineHost host;
    private readonly HttpListener web = new();
    private readonly string connectivityUrl = ClientConfiguration.ConnectivityCheckUrl;
    private readonly string[] fileUrls = ClientConfiguration.GameServerRemoteUrls;

    public ConnectorRig()
    {
        host = new EngineHost(platform);
        Connector = TestConnector.Create(Client.Network);
        web.Prefixes.Add(Url(""));
        web.Start();
        web.BeginGetContext(Answer, null);
        ClientConfiguration.ConnectivityCheckUrl = Url("204");
        ClientConfiguration.GameServerRemoteUrls = [Url("gs.xml")];
    }

    public LogCapture Log { get; } = new(DebugLevel.Warning);

    public TestClient Client { get; } = new();

    public Network Network => Client.Network;

    public TestConnector Connector { get; }

    /// <summary>What the web has by the names of its pages; a page of digits answers with that status.</summary>
    public Dictionary<string, string> Pages { get; } = [];

    public static string Url(string page) => "http://localhost:" + WebPort + "/" + page;

    public void Add(AbstractConnectorState state) => Connector.ConnectorStateAdd(state);

    /// <summary>Runs frames until something is so.</summary>
    public void Run(Func<bool> until)
    {
        var clock = Stopwatch.StartNew();
        while (!until())
        {
            Assert.True(clock.Elapsed < TestClient.Patience,
                "It lasts too long: " + Connector.ConnectorsToString + "\n" + string.Join('\n', Log.Entries.Select(entry => entry.Message)));
            host.Step();
            Thread.Sleep(1);
        }
    }

    public void Run(int frames)
    {
        for (; frames > 0; frames--)
            host.Step();
    }

    /// <summary>Lets time pass in the game, in frames of a tenth of a second.</summary>
    public void Wait(int seconds)
    {
        for (var frames = seconds * 10; frames > 0; frames--)
            host.Step(0.1f);
    }

    public void SetMinimized(bool isMinimized) => platform.IsMinimized = isMinimized;

    public void SetFocused(bool isFocused) => platform.IsFocused = isFocused;

    public void Dispose()
    {
        (ClientConfiguration.ConnectivityCheckUrl, ClientConfiguration.GameServerRemoteUrls) = (connectivityUrl, fileUrls);
        web.Close();
        host.Dispose();
        Client.Dispose();
        Log.Dispose();
    }

    /// <summary>A free one below those that the system gives to connections, and another one for tests that run at the same time.</summary>
    private static int FindPort()
    {
        while (true)
        {
            int port = Random.Shared.Next(25000, 30000);
            try
            {
                using var listener = new TcpListener(IPAddress.Loopback, port);
                listener.Start();
                return port;
            }
            catch (SocketException)
            {
                // Somebody else has it.
            }
        }
    }

    private void Answer(IAsyncResult result)
    {
        if (!web.IsListening)
            return;
        var context = web.EndGetContext(result);
        web.BeginGetContext(Answer, null);
        var page = context.Request.Url!.AbsolutePath[1..];
        if (Pages.TryGetValue(page, out var text))
            context.Response.Close(Encoding.UTF8.GetBytes(text), false);
        else
        {
            context.Response.StatusCode = int.TryParse(page, out var status) ? status : 404;
            context.Response.Close();
        }
    }
}
