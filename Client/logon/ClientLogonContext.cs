namespace com.stonecrow.vyr.scenes.logon;

/// <summary>What the logon's states and windows share. The connection outlives the scene: the main scene goes on with it.</summary>
public static class ClientLogonContext
{
    /// <summary>The player has chosen his server, so a logon that starts anew doesn't ask again.</summary>
    public static bool m_skipSelectServerPanel { get; set; }

    /// <summary>The player has chosen how to sign in.</summary>
    public static bool m_skipLoginMagicPanel { get; set; }

    public static RemoteServerAddresses? m_gsXmlContent { get; set; }

    /// <summary>Null outside the logon scene.</summary>
    public static LogonScreen Screen { get; set; } = null!;

    public static ClientLogonNetworkConnector? NetworkConnector { get; set; }

    /// <summary>Null until the platform's sign-in has ended.</summary>
    public static Network? Network { get; private set; }

    public static void Initialize()
    {
        var settings = new NetworkSettings(ClientContext.ZippetMessageTypes)
        {
            ReadTimeout = ClientConfiguration.SocketReceiveTimeout,
            HeartbeatTimeout = ClientConfiguration.MainSocketHeartbeatTimeout,
            CommonAnswerProcessor = CommonAnswer.ProcessCommonAnswer,
            HeartBeatSource = new OnlinePlayer(),
        };
        Network = new Network("Main", settings, ThreadSafeSerializationManager.CreateOrdinal())
        {
            NetworkMessageListener = ClientContext.NetworkMessageListener,
        };
    }

    public static void Clear()
    {
        Network?.Dispose();
        Network = null;
    }

    /// <summary>The next scene gets the connection without any listeners.</summary>
    public static void LeaveScene()
    {
        Screen = null!;
        NetworkConnector = null;
        if (Network is { IsDisposed: false })
            Network.MessageDispatcher.Clear();
    }
}
