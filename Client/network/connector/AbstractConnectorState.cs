namespace com.stonecrow.ember.network;

/// <summary>One step of a scene's connection. It closes itself and only then calls back.</summary>
public abstract class AbstractConnectorState
{
    /// <summary>The connector that holds the state, or held it last.</summary>
    public AbstractClientNetworkConnector NetworkConnector { get; internal set; } = null!;

    public InternalConnectorState InternalState { get; internal set; }

    public Network Network => NetworkConnector.Network!;

    public bool IsActive => InternalState == InternalConnectorState.Activated;

    /// <summary>Never becomes active: it only starts and ends.</summary>
    public virtual bool IsBackground => false;

    /// <summary>How far the state is, for the log.</summary>
    public abstract string StateToString();

    public virtual void OnStart()
    {
    }

    public virtual void OnEnd()
    {
    }

    public virtual void OnActivate()
    {
    }

    public virtual void OnDeactivate()
    {
    }

    /// <summary>Once a frame while the state is the topmost.</summary>
    public abstract void Update();

    public abstract void OnNetworkEvent(NetworkEventType eventType);

    public abstract void OnApplicationEvent(ApplicationEvent appEvent);

    public override string ToString() => (IsBackground ? "Bckgr " : "") + GetType().Name + "." + StateToString();

    /// <summary>Leaves the stack.</summary>
    protected void Close() => NetworkConnector.ConnectorStateClose(this);

    /// <summary>Puts another state above this one.</summary>
    protected void Push(AbstractConnectorState state) => NetworkConnector.ConnectorStateAdd(state);

    /// <summary>Whether the internet is the one to blame; stays until it can be reached.</summary>
    protected void CheckInternet(Action onRestored, Action onAlreadyAvailable) => Push(new CSCheckInternetAvailable(result =>
    {
        if (result == CheckInternetAvailableResult.AvailabilityRestored)
            onRestored();
        else
            onAlreadyAvailable();
    }));

    /// <summary>Stops listening; the connection may be gone already.</summary>
    protected void SafeUnregister(OnMessageReceivedDelegate listener)
    {
        if (NetworkConnector.Network is { IsDisposed: false } network)
            network.MessageDispatcher.SafeUnregister(listener);
    }

    /// <summary>A pause closes the connection, and the return from it fails the step, so that its owner begins anew.</summary>
    protected void HandleApplicationEvent(ApplicationEvent appEvent, RequestFailedDelegate toFailed)
    {
        switch (appEvent)
        {
            case ApplicationEvent.Pause:
                NetworkConnector.NetworkDisconnect(NetworkDisconnectMode.WithExpectation);
                break;
            case ApplicationEvent.Resume:
                toFailed(ConnectorStateErrors.ApplicationEventResume);
                break;
            case ApplicationEvent.Quit:
                NetworkConnector.SendMessageLogoutRequest(LogoutReason.Quit);
                break;
            default:
                LogIllegal(appEvent);
                break;
        }
    }

    /// <summary>The connection fails the step; after a break the player learns first whether the internet is to blame.</summary>
    protected void HandleNetworkEvent(NetworkEventType eventType, RequestFailedDelegate toFailed)
    {
        if (eventType == NetworkEventType.ConnectionError)
            CheckInternet(() => toFailed(ConnectorStateErrors.InternetRestored), () => toFailed(ConnectorStateErrors.ConnectionBroken));
        else
            toFailed(eventType == NetworkEventType.SerializationError ? ConnectorStateErrors.SerializationError : ConnectorStateErrors.Failed);
    }

    protected void ReportConnection(string reason)
    {
        var connectivity = SCConnectivityInfo.GetConnectivityInfo();
        SendEventHelper.SendEvent(Network, ClientEventName.ConnectToServer, new ClientEventPairList(5)
        {
            { CEParamNameS.ServerType, NetworkConnector.ServerType },
            { CEParamNameS.APN, connectivity.AccessPointName },
            { CEParamNameS.ConnType, connectivity.ConnectivityType },
            { CEParamNameS.ConnMobileType, connectivity.ConnectivityMobileType },
            { CEParamNameS.Reason, reason },
        });
    }

    /// <summary>For the log: how long a step has been waiting, once that is more than a second.</summary>
    protected string DescribeWait(long milliseconds) =>
        IsActive && milliseconds >= Utils.MillisecondsPerSecond ? "Wait (" + milliseconds / Utils.MillisecondsPerSecond + " sec)" : "Wait";

    protected void LogFailure(ConnectorStateErrors error, string details = "") =>
        SCDebug.Warning(GetType().Name + ".ToFailed::error=" + error + details);

    protected static void LogIllegal(ApplicationEvent appEvent) => SCDebug.Error("Illegal appEvent=" + appEvent);
}
