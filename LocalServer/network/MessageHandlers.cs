namespace LocalServer.Transport;

/// <summary>Knows who handles which message type. All handlers run on the server's loop. Register before the server starts.</summary>
public sealed class MessageHandlers
{
    private readonly Dictionary<int, Action<ServerConnection, Message>> handlers = [];

    /// <summary>Takes the messages that nobody else handles.</summary>
    public Action<ServerConnection, Message>? Fallback { get; set; }

    /// <summary>
    /// Whether a client may send this type, before or after its login. Any other ends the connection before
    /// it is decoded. Asked on the connections' threads.
    /// </summary>
    public Func<int, bool, bool> Admits { get; set; } = (_, _) => true;

    /// <summary>A session has lost its connection; the client may come back.</summary>
    public Action<Session>? Left { get; set; }

    /// <summary>A client has taken its session up again by itself. No cut need have been noticed before.</summary>
    public Action<Session>? Returned { get; set; }

    /// <summary>A session is over.</summary>
    public Action<Session>? Ended { get; set; }

    /// <summary>By this, tests play another server: a message that it takes reaches no handler.</summary>
    internal Func<ServerConnection, Message, bool>? Script { get; set; }

    public void Register<TMessage>(Action<ServerConnection, TMessage> handler) where TMessage : Message, new() =>
        handlers.Add(new TMessage().Type, (connection, message) => handler(connection, (TMessage)message));

    internal void Handle(ServerConnection connection, Message message)
    {
        if (Script?.Invoke(connection, message) == true)
            return;
        if (handlers.TryGetValue(message.Type, out var handler))
            handler(connection, message);
        else
            Fallback?.Invoke(connection, message);
    }
}
