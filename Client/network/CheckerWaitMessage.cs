/*
 * Supplies AbstractCheckerWaitMessage with fixed limits and a start that can be moved, so that one
 * checker can begin its wait anew.
 */
namespace com.stonecrow.common.network;

/// <summary>Checks one wait with limits of its own, all counted from its start.</summary>
public sealed class CheckerWaitMessage(
    INetworkConnector networkConnector,
    long startWaitingTime,
    int receiveTimeout,
    int receiveTimeoutInactivity,
    int longReceiveTimeout) : AbstractCheckerWaitMessage(networkConnector.Network)
{
    private long startWaitingTime = startWaitingTime;

    /// <summary>
    /// The time must come from Utils.GetMilliTicks, because Check subtracts it from that clock.
    /// </summary>
    public void SetStartWaitingTime(long time) => startWaitingTime = time;

    protected override long GetStartWaitingTime() => startWaitingTime;

    protected override int GetReceiveTimeout() => receiveTimeout;

    protected override int GetReceiveTimeoutInactivity() => receiveTimeoutInactivity;

    protected override int GetLongReceiveTimeout() => longReceiveTimeout;

    /// <summary>
    /// Other messages that arrive meanwhile therefore don't prolong the wait.
    /// </summary>
    protected override long GetTimeLastReceivedMessages() => startWaitingTime;
}
