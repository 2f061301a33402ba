namespace com.stonecrow.ember.network;

/// <summary>Gets something over HTTP. It goes on through a pause of the program and fails with the return from it.</summary>
public abstract class CSAbstractDownload : AbstractConnectorState
{
    public sealed override void OnNetworkEvent(NetworkEventType eventType) => ToFailed(eventType switch
    {
        NetworkEventType.SerializationError => ConnectorStateErrors.SerializationError,
        NetworkEventType.ConnectionError => ConnectorStateErrors.InternetTroubles,
        _ => ConnectorStateErrors.Failed,
    });

    public sealed override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent == ApplicationEvent.Resume)
            ToFailed(ConnectorStateErrors.ApplicationEventResume);
        else if (appEvent is not (ApplicationEvent.Pause or ApplicationEvent.Quit))
            LogIllegal(appEvent);
    }

    protected abstract void ToFailed(ConnectorStateErrors error);
}
