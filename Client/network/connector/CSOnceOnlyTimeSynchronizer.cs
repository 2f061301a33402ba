using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;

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
        if (m_timeSynchronizer != null)
            NetworkConnector.ConnectorStateClose(m_timeSynchronizer);
        m_timeSynchronizer = null;
    }

    public override void Update() => Network.ProcessingOneTypeReceivedMessages(MessageTypes.TIME_SYNC_ANSWER);

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
        if (eventType == NetworkEventType.ConnectionError)
            CheckInternet();
        else
            ToFailed(eventType == NetworkEventType.SerializationError ? ConnectorStateErrors.SerializationError : ConnectorStateErrors.Failed);
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent) => HandleApplicationEvent(appEvent, ToFailed);

    private void OnSynchronizationFailed(ConnectorStateErrors error)
    {
        if (error == ConnectorStateErrors.InternetTroubles)
            CheckInternet();
        else
            ToFailed(error);
    }

    private void CheckInternet() => CheckInternet(
        () => ToFailed(ConnectorStateErrors.InternetRestored), () => ToFailed(ConnectorStateErrors.ConnectionBroken));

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
