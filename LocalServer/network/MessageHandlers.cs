using com.stonecrow.vyr.messages;

namespace LocalServer.Transport;

/// <summary>
/// Knows who handles which message type. Handlers of one session run one after another, those of
/// different sessions at the same time. Register before the server starts.
/// </summary>
public sealed class MessageHandlers
{
    private readonly Dictionary<int, Action<ServerConnection, Message>> handlers = [];

    /// <summary>Takes the messages that nobody else handles.</summary>
    public Action<ServerConnection, Message>? Fallback { get; set; }

    public void Register<TMessage>(Action<ServerConnection, TMessage> handler) where TMessage : Message, new() =>
        handlers.Add(new TMessage().Type, (connection, message) => handler(connection, (TMessage)message));

    internal void Handle(ServerConnection connection, Message message)
    {
        if (handlers.TryGetValue(message.Type, out var handler))
            handler(connection, message);
        else
            Fallback?.Invoke(connection, message);
    }
}
