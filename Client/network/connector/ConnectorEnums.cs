namespace com.stonecrow.ember.network;

/// <summary>How the program was left last; the next start learns from it whether all went well.</summary>
public enum ApplicationLastStatusType
{
    None = -1,
    Resumed = 0,
    Deactivated = 1,
    Paused = 2,
    Quit = 3,
}

/// <summary>What states keep in their connector from one life to the next.</summary>
public enum DataStorageKey
{
    SessionRestoration,
    GSXMLCache,
}

public enum CheckInternetAvailableResult
{
    /// <summary>The internet was there all the time, so the fault is the server's.</summary>
    AlreadyAvailable,
    AvailabilityRestored,
}

/// <summary>Where a state stands in the stack of its connector.</summary>
public enum InternalConnectorState
{
    None,
    Started,
    Activated,
    Deactivated,
    Ended,
}

/// <summary>The server that a scene talks to.</summary>
public enum ServerType
{
    Main,
    Battle,
    Resources,
}
