namespace com.stonecrow.common.network;

public enum NetworkState : byte
{
    None = 0,
    Connecting = 1,
    Worked = 2,
    Stopping = 3,
}

/// <summary>What went wrong on a connection, in order of gravity.</summary>
public enum NetworkEventType
{
    None = 0,
    ConnectionError = 1,
    SocketError = 2,
    SerializationError = 3,
    FatalSocketError = SerializationError,
}

public enum NetworkDisconnectMode
{
    /// <summary>Lets the threads finish what they have begun.</summary>
    WithExpectation = 0,
    Immediately = 1,
}

public enum NetworkConnectionStatus
{
    Connected = 0,
    TcpClientDisconnected = 1,
    SocketIsNull = 2,
    ConnectionBroken = 3,
}

public enum SessionStatus
{
    Restored = 0,
    Broken = 1,
}

/// <summary>How far a message has come.</summary>
public enum SendMessageAsyncResultStatus
{
    None = -1,

    /// <summary>The server has acknowledged it.</summary>
    Delivered = 0,

    /// <summary>It was taken for writing to the socket.</summary>
    Sent = 1,
    ConnectionError = 2,
    SerializationError = 3,
    Failed = 4,
}

/// <summary>The outcome of a blocking send: the values of <see cref="SendMessageAsyncResultStatus"/> and one more.</summary>
public enum SendMessageResultStatus
{
    Delivered = 0,
    Sent = 1,
    ConnectionError = 2,
    SerializationError = 3,
    Failed = 4,
    Timeouted = 100,
}
