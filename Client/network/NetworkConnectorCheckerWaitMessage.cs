/*
 * Feeds the base class's wait check through overrides that keep no copies: the start time and the
 * three timeouts come from the connector, the time of the last received messages from the network.
 */
namespace com.stonecrow.common.network;

/// <summary>Checks a scene's connection with the connector's limits, whatever they are at the moment.</summary>
public class NetworkConnectorCheckerWaitMessage(INetworkConnector networkConnector)
    : AbstractCheckerWaitMessage(networkConnector.Network)
{
    public INetworkConnector NetworkConnector => networkConnector;

    protected override long GetStartWaitingTime() => networkConnector.LastActivityTime;

    protected override int GetReceiveTimeout() => networkConnector.ReceiveMessageTimeout;

    protected override int GetReceiveTimeoutInactivity() => networkConnector.ReceiveMessageTimeoutInactivity;

    protected override int GetLongReceiveTimeout() => networkConnector.LongReceiveMessageTimeout;

    /// <summary>
    /// Unlike the values above, this goes through the base class's Network, which was handed over
    /// at construction.
    /// </summary>
    protected override long GetTimeLastReceivedMessages() => Network.TimeLastReceivedMessages;
}
