using LocalServer.Transport;
using com.stonecrow.common.network;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.configuration;
using com.stonecrow.vyr.messages.events;

namespace Client.Tests.Networking;

/// <summary>
/// A server that lets everybody in and answers names with the same name and a medal. Three names
/// in a row get the same medal, which travels in full only with the first of them.
/// </summary>
internal sealed class TestServer : IDisposable
{
    private const int FirstPort = 21000;

    public readonly List<string> AppliedNames = [];
    private readonly TransportServer server;

    public TestServer(Func<TransportSettings>? createSettings = null)
    {
        var handlers = new MessageHandlers();
        handlers.Register<LoginRequest>(LetIn);
        handlers.Register<ChangeNameRequest>(Answer);
        server = new TransportServer(createSettings?.Invoke() ?? new TransportSettings { Port = FirstPort }, handlers);
    }

    /// <summary>A server that does nothing else.</summary>
    public TestServer(Action<MessageHandlers> addHandlers)
    {
        var handlers = new MessageHandlers();
        addHandlers(handlers);
        server = new TransportServer(new TransportSettings { Port = FirstPort }, handlers);
    }

    public int Port => server.Port;

    public int ConnectionCount => server.ConnectionCount;

    public SessionRegistry Sessions => server.Sessions;

    public static void LetIn(ServerConnection connection, LoginRequest request) =>
        connection.Send(new LoginAnswer { SessionId = connection.OpenSession(), Zipped = [102] });

    public void Dispose() => server.DisposeAsync().AsTask().Wait();

    private void Answer(ServerConnection connection, ChangeNameRequest request)
    {
        int count;
        lock (AppliedNames)
        {
            count = AppliedNames.Count;
            AppliedNames.Add(request.Name);
        }
        int medal = count / 3;
        connection.Send(new ChangeNameAnswer { Name = request.Name });
        connection.Send(new ActionEventRewardNotification { Gold = count, Medal = new MedalType { Id = medal, Name = "medal " + medal } });
    }
}
