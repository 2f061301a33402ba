using com.stonecrow.common.network;

namespace LocalServer.Transport;

/// <summary>Where the server listens and what it lets a peer do.</summary>
public sealed class TransportSettings
{
    /// <summary>Clients read ports as signed 16-bit numbers.</summary>
    public const int GreatestPort = short.MaxValue;

    /// <summary>The first port to try; when it is taken, the next ones are.</summary>
    public int Port { get; init; } = 10096;

    /// <summary>
    /// Whether a connection begins with an exchange of keys. Without it everything travels in the
    /// clear, as on the connections of battles.
    /// </summary>
    public bool HasKeyExchange { get; init; } = true;

    public ZippetMessageTypes ZippetMessageTypes { get; init; } = new();

    public int MaxConnections { get; init; } = 1024;

    /// <summary>The greatest length of type and body of a client's message, also after inflating.</summary>
    public int MaxReceivedLength { get; init; } = NetworkSettings.SenderDecryptedBufferMaxCapacity;

    /// <summary>The greatest length of type and body of a message to a client.</summary>
    public int MaxSentLength { get; init; } = NetworkSettings.ReceiverDecryptedBufferMaxCapacity;

    /// <summary>How much may wait for one client before its session is given up.</summary>
    public int MaxPendingBytes { get; init; } = 32 * 1024 * 1024;

    /// <summary>How long a client waits at most to hear that its messages have come.</summary>
    public TimeSpan AcknowledgementDelay { get; init; } = TimeSpan.FromSeconds(1);

    /// <summary>
    /// A heartbeat leaves when nothing else has for so long. Clients miss the server after 20 seconds.
    /// They also take its heartbeats for traffic and then send none of their own, which they otherwise
    /// do after 15 seconds at the latest. So a shorter interval would silence them.
    /// </summary>
    public TimeSpan HeartbeatInterval { get; init; } = TimeSpan.FromSeconds(17);

    /// <summary>A client that only listens sends no heartbeats. When it has been silent for so long it is asked for a sign of life.</summary>
    public TimeSpan PingInterval { get; init; } = TimeSpan.FromSeconds(15);

    /// <summary>A peer that is silent for so long is gone.</summary>
    public TimeSpan SilenceTimeout { get; init; } = TimeSpan.FromSeconds(60);

    /// <summary>The time for one frame to arrive or to leave as a whole.</summary>
    public TimeSpan FrameTimeout { get; init; } = TimeSpan.FromSeconds(30);

    /// <summary>How long a session waits for its client to come back, from a battle for example.</summary>
    public TimeSpan SessionLifetime { get; init; } = TimeSpan.FromHours(2);
}
