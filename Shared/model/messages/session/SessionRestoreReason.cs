/*
 * Lists reconnect reasons, which SessionRestoreRequest carries as int.
 */
namespace com.stonecrow.vyr.messages.session;

/// <summary>Why the client connected anew to its session.</summary>
public enum SessionRestoreReason
{
    /// <summary>
    /// Values are explicit and travel as numbers; -5, -4's neighbour, and -2 are unused, so do not
    /// renumber to close gaps.
    /// </summary>
    ServerNotSendAICommandTooLong = -9,
    ReturnFromBattleReplay = -8,
    MessageHasNotBeenSentTooLong = -7,
    MessageWasNotReceivedTooLong = -6,
    SocketIsIdle = -4,
    ApplicationEventResume = -3,
    ConnectionBroken = -1,
    Unknown = 0,
    SocketError = 1,
    SerializationError = 2,
    SocketIsDisposed = 3,
}
