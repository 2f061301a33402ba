namespace com.stonecrow.common.network;

public enum ApplicationEvent
{
    Pause = 0,
    Resume = 1,
    Quit = 2,
}

public enum SessionEventType
{
    NetworkError = 0,
    SessionStartRestoration = 1,
    SessionRestorationFailed = 2,
    SessionRestored = 3,
}

/// <summary>What those who wait for answers need of a scene's connection. Times are milliseconds; main thread only.</summary>
public interface INetworkConnector
{
    event Action<ApplicationEvent>? OnApplicationEvent;

    event Action<SessionEventType>? OnSessionEvent;

    Network Network { get; }

    ApplicationEvent ApplicationStatus { get; }

    SessionEventType SessionStatus { get; }

    int ReceiveMessageTimeout { get; }

    int ReceiveMessageTimeoutInactivity { get; }

    int LongReceiveMessageTimeout { get; }

    long LastActivityTime { get; }

    /// <summary>Shows an unobtrusive sign that something is awaited, and returns what closes it.</summary>
    IDisposable ShowWaitingWindow();

    /// <summary>Shows a localized text with the code and the message's class, and calls back when the player has closed it.</summary>
    void ShowError(int textId, ConnectorStateErrors error, string messageClass, Action onClosed);

    void ToSessionRestore(SessionRestoreReason reason, Action? onCompleted);

    /// <summary>Leaves the scene for a new logon.</summary>
    void ToReloading(LogoutReason reason);
}
