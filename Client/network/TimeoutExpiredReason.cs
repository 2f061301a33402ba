namespace com.stonecrow.common.network;

public enum TimeoutExpiredReason
{
    HaveTime = 0,
    NetworkIsDisconnected = 1,
    SocketIsDisposed = 2,
    SocketIsIdle = 3,
    MessageWasNotReceivedTooLong = 4,
}
