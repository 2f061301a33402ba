/*
 * Runs one CSTimeSynchronizer as a pushed state and closes with its outcome, reporting through
 * exactly one of two callbacks. Meanwhile Update lets the answers it needs through, and network or
 * application events can end the wait with a failure.
 */
namespace com.stonecrow.ember.network;

/// <summary>Holds the scene until the clocks are synchronised.</summary>
public class CSOnceOnlyTimeSynchronizer(bool isApplySynchronization, Action onRequestCompleted, RequestFailedDelegate onRequestFailed) : AbstractConnectorState
{
    private CSTimeSynchronizer? m_timeSynchronizer;

    public override string StateToString() => "Wait";

    public override void OnStart()
    {
        m_timeSynchronizer = new CSTimeSynchronizer(null, isApplySynchronization, ToCompleted, (error, _) => OnSynchronizationFailed(error));
        Push(m_timeSynchronizer);
    }

    public override void OnEnd()
    {
        // The synchroniser is closed explicitly, so it doesn't go on when this state is ended
        // before it has finished.
        if (m_timeSynchronizer != null)
            NetworkConnector.ConnectorStateClose(m_timeSynchronizer);
        m_timeSynchronizer = null;
    }

    /// <summary>
    /// Handles only time answers, so other received messages aren't processed by this call while
    /// the scene is held.
    /// </summary>
    public override void Update() => Network.ProcessingOneTypeReceivedMessages(MessageTypes.TIME_SYNC_ANSWER);

    public override void OnNetworkEvent(NetworkEventType eventType) => HandleNetworkEvent(eventType, ToFailed);

    public override void OnApplicationEvent(ApplicationEvent appEvent) => HandleApplicationEvent(appEvent, ToFailed);

    private void OnSynchronizationFailed(ConnectorStateErrors error)
    {
        // Treated as if a ConnectionError event had arrived, so both ways of losing the line share
        // one handling.
        if (error == ConnectorStateErrors.InternetTroubles)
            HandleNetworkEvent(NetworkEventType.ConnectionError, ToFailed);
        else
            ToFailed(error);
    }

    private void ToCompleted()
    {
        Close();
        onRequestCompleted();
    }

    private void ToFailed(ConnectorStateErrors error)
    {
        LogFailure(error);
        Close();
        onRequestFailed(error);
    }
}
