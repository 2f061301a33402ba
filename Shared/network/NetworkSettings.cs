using System.Collections.Frozen;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.common.network;

/// <summary>The tunable values of one connection, and the sizes and message types that all connections agree on.</summary>
public class NetworkSettings
{
    public const int SocketTimeoutDefault = 30000;
    public const int NetworkReadTimeout = 180000;
    public const int SocketAbortingTimeout = 1000;
    public const int HeartbeatTimeoutDefault = 15000;
    public const int SocketReceiveBufferSize = 16384;
    public const int SocketSendBufferSize = 16384;
    public const int HeaderLength = 4;
    public const int ZipIntermediateBufferSize = 4096;
    public const int ReceiverEncryptedBufferDefaultCapacity = 16384;
    public const int ReceiverEncryptedBufferMaxCapacity = 4194304;
    public const int ReceiverDecryptedBufferDefaultCapacity = 16384;
    public const int ReceiverDecryptedBufferMaxCapacity = 4194304;
    public const int ReceiverUnzippedBufferDefaultCapacity = 32768;
    public const int ReceiverUnzippedBufferMaxCapacity = 4194304;
    public const int SenderEncryptedBufferDefaultCapacity = 8192;
    public const int SenderEncryptedBufferMaxCapacity = 262144;
    public const int SenderDecryptedBufferDefaultCapacity = 8192;
    public const int SenderDecryptedBufferMaxCapacity = 262144;
    public const int SenderZippedBufferDefaultCapacity = 4096;

    private static readonly int[] SessionOpeners = [1, 10, 12, 60, 64, 5000, 5090, 10000];

    private static readonly FrozenSet<int> NotSessioned = SessionOpeners.ToFrozenSet();

    private static readonly FrozenSet<int> NotEnumerated =
        [.. SessionOpeners, 16, 25, 27, 62, 63, 100, 104, 120, 2681, 2700];

    private static readonly FrozenSet<int> Unimportant = [1, 2, 60, 61, 100, 101, 102, 104, 105, 120, 121, 5090, 5091];

    public NetworkSettings()
        : this(new ZippetMessageTypes())
    {
    }

    /// <summary>Settings of one more connection of a client that already has a list of compressed types.</summary>
    public NetworkSettings(ZippetMessageTypes zippetMessageTypes)
    {
        ZippetMessageTypes = zippetMessageTypes;
    }

    public ZippetMessageTypes ZippetMessageTypes { get; }

    /// <summary>What the heartbeat datagrams say; without it none is sent.</summary>
    public IHeartBeatSource HeartBeatSource { get; set; }

    /// <summary>
    /// Takes the answers of the JSON command channel, which no other handler then sees. Without it
    /// they go the way of all messages.
    /// </summary>
    public Action<Message> CommonAnswerProcessor { get; set; }

    /// <summary>Types that may leave while no session is established. None of them is numbered.</summary>
    public FrozenSet<int> NotSessionedMessageTypes => NotSessioned;

    /// <summary>Types that get no client sequence number and are never sent again.</summary>
    public FrozenSet<int> NotEnumeratedMessageTypes => NotEnumerated;

    /// <summary>Types that the diagnostics don't show as the last message.</summary>
    public FrozenSet<int> UnimportantMessageTypes => Unimportant;

    /// <summary>Milliseconds that one read from the socket may take.</summary>
    public int ReadTimeout { get; set; } = SocketTimeoutDefault;

    /// <summary>Milliseconds that one write to the socket may take.</summary>
    public int WriteTimeout { get; set; } = SocketTimeoutDefault;

    /// <summary>Milliseconds without traffic after which a heartbeat goes out.</summary>
    public int HeartbeatTimeout { get; set; } = HeartbeatTimeoutDefault;
}
