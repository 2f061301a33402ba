namespace com.stonecrow.vyr.scenes.logon;

/// <summary>Makes the scene's screen known, and sees to the reminders of a player who has come back.</summary>
public class LogonStarter : SceneComponent
{
    [FromTemplate] private LogonScreen m_screen = null!;

    protected override void OnCreated()
    {
        SCDebug.Debug("Logon scene is loaded");
        Clock.Scale = 1;
        ClientLogonContext.Screen = m_screen;
        BasicNotificationsManager.CancelBasicNotifications();
        ReturnPlayerNotificationsManager.CancelReturnPlayerNotifications();
    }

    protected override void OnFirstUpdate()
    {
        if (Preferences.Has(ClientConfiguration.Instance.PrefKeys.AccountId))
            ReturnPlayerNotificationsManager.SendReturnPlayerBasicNotifications();
        else
            ReturnPlayerNotificationsManager.SendReturnPlayerExtendedNotifications();
    }
}

/// <summary>Error reports of the logon tell nothing of the scene before it.</summary>
public class LogonLoggerStartup : SceneComponent
{
    protected override void OnCreated()
    {
        ClientContext.ActiveScene = VyrScene.Logon;
        EmberLogHandler.CollectOnThisThread(null);
    }
}

/// <summary>Gives the first windows their texts, before any server has sent some.</summary>
public class LogonPreLocalization : SceneComponent
{
    protected override void OnCreated() => ClientConfigurationHelper.LoadStartLocale();
}
