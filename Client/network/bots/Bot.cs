namespace com.stonecrow.ember.network;

/// <summary>A client without a player that logs on to the game server, to see what it can bear.</summary>
public class Bot : IDisposable
{
    private readonly int m_id;
    private readonly Network m_network;
    private BotState? m_curState;

    /// <param name="id">Also names the bot's account.</param>
    public Bot(int id)
    {
        SCDebug.Debug("new one bot");
        m_id = id;
        var settings = new NetworkSettings
        {
            ReadTimeout = ClientConfiguration.SocketReceiveTimeout,
            HeartbeatTimeout = ClientConfiguration.MainSocketHeartbeatTimeout,
        };
        m_network = new Network("Main", settings, ThreadSafeSerializationManager.CreateOrdinal())
        {
            NetworkMessageListener = ClientContext.NetworkMessageListener,
        };
        // A player would want to know the rest, too.
        m_network.MessageDispatcher.RegisterUnhandledMessageHandler(_ => { });
        ChangeState(new ConnectToPsState(this));
    }

    public bool IsFinish { get; private set; }

    /// <summary>The bot's own secret; others log on at the same time.</summary>
    internal string Token { get; set; } = "";

    public Network GetNetWork() => m_network;

    public int GetID() => m_id;

    public void ChangeState(BotState newState)
    {
        m_curState?.OnLeave();
        newState.OnEnter();
        m_curState = newState;
        SCDebug.Debug("change to state:" + newState.GetState());
    }

    /// <summary>The name of the step that the bot has come to.</summary>
    public string GetState() => m_curState!.GetState();

    public void Update()
    {
        m_network.ProcessingAllReceivedMessages();
        m_curState!.Update();
    }

    public void SendRequestMessageAsync(Message message) => m_network.SendMessageAsync(message);

    public void SetFinish() => IsFinish = true;

    public void Dispose()
    {
        m_network.Disconnect(NetworkDisconnectMode.WithExpectation);
        m_network.Dispose();
    }
}

/// <summary>One step of a bot.</summary>
public class BotState
{
    public virtual void OnEnter()
    {
    }

    public virtual void Update()
    {
    }

    public virtual void OnLeave()
    {
    }

    public virtual string GetState() => GetType().Name;
}
