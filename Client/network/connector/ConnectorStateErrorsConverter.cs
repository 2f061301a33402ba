/*
 * Translates network events and timeout reasons into connector errors and session restore reasons.
 * Each method is a plain lookup that keeps no state. A value without a case is logged as an error
 * and mapped to a general result instead of throwing, so a caller gets a usable answer even for a
 * newly added enum value.
 */
namespace com.stonecrow.ember.network;

public static class ConnectorStateErrorsConverter
{
    /// <summary>
    /// Returns a ConnectorStateErrors despite its name. Just the three error events have a case, so
    /// None is logged as illegal and gives Failed.
    /// </summary>
    public static ConnectorStateErrors ConvertToSessionRestoreReason(NetworkEventType eventType)
    {
        switch (eventType)
        {
            case NetworkEventType.ConnectionError:
                return ConnectorStateErrors.ConnectionBroken;
            case NetworkEventType.SocketError:
                return ConnectorStateErrors.SocketError;
            case NetworkEventType.SerializationError:
                return ConnectorStateErrors.SerializationError;
            default:
                SCDebug.Error("Illegal eventType=" + eventType);
                return ConnectorStateErrors.Failed;
        }
    }
}

/// <summary>Says why a session has to be restored.</summary>
public static class SessionRestoreStatusConverter
{
    /// <summary>
    /// Unlike the converter above, this one accepts None without logging. Both None and an illegal
    /// event give Unknown, so only the log tells them apart.
    /// </summary>
    public static SessionRestoreReason ConvertToSessionRestoreReason(NetworkEventType eventType)
    {
        switch (eventType)
        {
            case NetworkEventType.None:
                return SessionRestoreReason.Unknown;
            case NetworkEventType.ConnectionError:
                return SessionRestoreReason.ConnectionBroken;
            case NetworkEventType.SocketError:
                return SessionRestoreReason.SocketError;
            case NetworkEventType.SerializationError:
                return SessionRestoreReason.SerializationError;
            default:
                SCDebug.Error("Illegal eventType=" + eventType);
                return SessionRestoreReason.Unknown;
        }
    }

    /// <summary>
    /// A disconnected network gives the same ConnectionBroken as a ConnectionError event, so the
    /// reason doesn't show which of the two was seen.
    /// </summary>
    public static SessionRestoreReason ConvertToSessionRestoreReason(TimeoutExpiredReason reason)
    {
        switch (reason)
        {
            case TimeoutExpiredReason.NetworkIsDisconnected:
                return SessionRestoreReason.ConnectionBroken;
            case TimeoutExpiredReason.SocketIsDisposed:
                return SessionRestoreReason.SocketIsDisposed;
            case TimeoutExpiredReason.SocketIsIdle:
                return SessionRestoreReason.SocketIsIdle;
            case TimeoutExpiredReason.MessageWasNotReceivedTooLong:
                return SessionRestoreReason.MessageWasNotReceivedTooLong;
            default:
                SCDebug.Error("Illegal TimeoutExpiredReason=" + reason);
                return SessionRestoreReason.Unknown;
        }
    }
}
