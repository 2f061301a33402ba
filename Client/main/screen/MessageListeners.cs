namespace com.stonecrow.vyr.scenes.main;

/// <summary>A component's handlers of the main connection's messages, to be removed together.</summary>
public sealed class MessageListeners
{
    private readonly List<OnMessageReceivedDelegate> m_listeners = [];
    private MessageDispatcher? m_dispatcher;

    public void Add<TMessage>(Action<TMessage> handler)
        where TMessage : Message, new()
    {
        OnMessageReceivedDelegate listener = message => handler((TMessage)message);
        m_dispatcher = ClientMainContext.Network.MessageDispatcher;
        m_dispatcher.Register(new TMessage().Type, listener);
        m_listeners.Add(listener);
    }

    /// <summary>Keeps the message from being reported as unhandled.</summary>
    public void Ignore<TMessage>()
        where TMessage : Message, new() => Add<TMessage>(_ => { });

    public void Clear()
    {
        foreach (var listener in m_listeners)
            m_dispatcher!.SafeUnregister(listener);
        m_listeners.Clear();
    }
}
