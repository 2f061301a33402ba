using LocalServer.Transport;
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.configuration;

namespace Client.Tests.Networking;

/// <summary>A server that lets everybody in and answers names with the same name.</summary>
internal sealed class TestServer : IDisposable
{
    private const int FirstPort = 21000;

    public readonly List<string> AppliedNames = [];
    private readonly TransportServer server;

    public TestServer(Func<TransportSettings>? createSettings = null)
    {
        var handlers = new MessageHandlers();
        handlers.Register<LoginRequest>((connection, _) =>
            connection.Send(new LoginAnswer { SessionId = connection.OpenSession(), Zipped = [102] }));
        handlers.Register<ChangeNameRequest>(Answer);
        server = new TransportServer(createSettings?.Invoke() ?? new TransportSettings { Port = FirstPort }, handlers);
    }

    public int Port => server.Port;

    public int ConnectionCount => server.ConnectionCount;

    public SessionRegistry Sessions => server.Sessions;

    public void Dispose() => server.DisposeAsync().AsTask().Wait();

    private void Answer(ServerConnection connection, ChangeNameRequest request)
    {
        lock (AppliedNames)
            AppliedNames.Add(request.Name);
        connection.Send(new ChangeNameAnswer { Name = request.Name });
    }
}
