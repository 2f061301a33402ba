namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>A state that only waits to be called back, whatever the connection and the program do meanwhile.</summary>
public abstract class CSAbstractCallbackState : AbstractConnectorState
{
    public override string StateToString() => "Wait";

    public override void Update()
    {
    }

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
    }
}

/// <summary>Waits for a message of a player who is logged in, and logs him out when the program pauses or ends.</summary>
public abstract class CSAbstractSessionWaiter<T>(Action onCompleted, RequestFailedDelegate onFailed) : CSAbstractMessageWaiterEventer<T>(onCompleted, onFailed)
    where T : Message, new()
{
    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent == ApplicationEvent.Pause)
            NetworkConnector.SendMessageLogoutRequest(LogoutReason.Pause);
        HandleApplicationEvent(appEvent, error => ToFailed(error, null));
    }
}

/// <summary>Waits for a message before there is a session to end.</summary>
public abstract class CSAbstractAuthorizationWaiter<T>(Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractMessageWaiterEventer<T>(onCompleted, onFailed)
    where T : Message, new()
{
    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent != ApplicationEvent.Quit)
            HandleApplicationEvent(appEvent, error => ToFailed(error, null));
    }
}

internal static class Refusals
{
    /// <summary>Logs why a server said no: as a warning where it has a reason that the logon knows how to meet.</summary>
    public static ConnectorStateErrors Log(this ConnectorStateErrors error, string request, ConfirmationMessage answer)
    {
        var text = "The server has not confirmed " + request + " (status=" + DebugMessageHelper.ConfirmationStatusToString(answer) + ")";
        if (error is ConnectorStateErrors.Denied or ConnectorStateErrors.DeniedByInappropriateSocialProfile
            or ConnectorStateErrors.DeniedByOstrel or ConnectorStateErrors.DeniedByServerMAXOnline)
            SCDebug.Error(text);
        else
            SCDebug.Warning(text);
        return error;
    }
}
