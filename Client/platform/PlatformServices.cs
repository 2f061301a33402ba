namespace com.stonecrow.vyr.platform;

/// <summary>
/// What the game expects of a publisher and the operating system, as a desktop provides it. Every request ends in exactly
/// one answer, on the main thread and in a later frame; what wasn't done is reported as not done.
/// </summary>
public static class PlatformServices
{
    public static IAccountService Accounts { get; set; } = new DesktopAccounts();

    public static IMessengerService Messengers { get; set; } = new DesktopMessengers();

    public static INotificationService Notifications { get; set; } = new DesktopNotifications();

    public static IOperationsService Operations { get; set; } = new DesktopOperations();

    /// <summary>A desktop has no voice service.</summary>
    public static IVoiceEngine? Voice { get; set; }
}

/// <summary>The line that floats over whichever scene is shown.</summary>
public static class FloatingMessage
{
    public static void Show(string text)
    {
        foreach (var view in SceneObject.FindAll<GUICommonMessage>())
            view.ShowMessage(text);
    }

    public static void ShowOnMainScreen(string text)
    {
        if (ApplicationUtils.CurScene == VyrScene.Main)
            Show(text);
    }
}

/// <summary>Where a publisher's crash reporting would listen.</summary>
public static class CrashReporter
{
    public static void ReportException(string name, string message, string stack) => SCDebug.Warning("Crash report: " + name + ": " + message + "\n" + stack);
}
