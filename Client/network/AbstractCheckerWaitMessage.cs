/*
 * Decides in Check whether a wait may go on, by tests whose order matters: the connection, the
 * wait's own time, the receiver's activity, and last the silence since the latest message.
 * Subclasses supply the start and the limits, in the milliseconds of Utils.GetMilliTicks.
 */
namespace com.stonecrow.common.network;

/// <summary>Tells, whenever it is asked, whether an awaited message still has time, and if not, why.</summary>
public abstract class AbstractCheckerWaitMessage(Network network)
{
    public Network Network => network;

    public TimeoutExpiredReason Check()
    {
        if (!network.IsConnected)
            return TimeoutExpiredReason.NetworkIsDisconnected;
        long now = Utils.GetMilliTicks();
        // Within this time a quiet socket is no reason to give up, so its activity isn't examined
        // yet.
        if (IsHaveTime(now))
            return TimeoutExpiredReason.HaveTime;
        var reason = CheckSocketIsIdle(now);
        if (reason != TimeoutExpiredReason.HaveTime)
            return reason;
        // The longer limit wins: with 10000 for the long one and 15000 for the other, 15000 still
        // counts as in time.
        return now - GetTimeLastReceivedMessages() > Math.Max(GetLongReceiveTimeout(), GetReceiveTimeout())
            ? TimeoutExpiredReason.MessageWasNotReceivedTooLong
            : TimeoutExpiredReason.HaveTime;
    }

    protected virtual bool IsHaveTime(long now) => now - GetStartWaitingTime() <= GetReceiveTimeout();

    protected virtual TimeoutExpiredReason CheckSocketIsIdle(long now)
    {
        long activity = network.TimeLastReceiverActivity;
        // Tested before the subtraction, which would turn 0 into a huge idle time and report the
        // wrong reason.
        if (activity == 0)
            return TimeoutExpiredReason.SocketIsDisposed;
        return now - activity > GetReceiveTimeoutInactivity() ? TimeoutExpiredReason.SocketIsIdle : TimeoutExpiredReason.HaveTime;
    }

    protected abstract long GetStartWaitingTime();

    protected abstract int GetReceiveTimeout();

    protected abstract int GetReceiveTimeoutInactivity();

    protected abstract int GetLongReceiveTimeout();

    protected abstract long GetTimeLastReceivedMessages();
}
