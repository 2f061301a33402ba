namespace com.stonecrow.vyr.scenes.logon;

/// <summary>The one way to log out. Of all that is stored, only the player's settings and a few marks stay.</summary>
public static class AccountLogout
{
    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    public static void Run()
    {
        string[] marks = [Keys.CgState, Keys.AdaptiveWidth, Keys.PolicyState, Keys.AgreeNewProtocol];
        var settings = ClientDontClearPrefs.GetClientDontClearPrefs().Select(setting => setting.Key);
        var kept = marks.Concat(KeysOfAccount()).Concat(settings).Where(Preferences.Has).Select(key => (key, Preferences.GetInt(key))).ToList();
        Preferences.DeleteAll();
        foreach (var (key, value) in kept)
            Preferences.SetInt(key, value);
        Preferences.Save();
        Array.ForEach(Enum.GetValues<NotificationType>(), GUIMainStrategicMapWindow.Notifier.ClearAll);
        GUILoadingWindowHelper.SetUseStartWindow();
        PlatformServices.Accounts.Logout();
        LoginCtrl.CurrentRet = null;
        LoginCtrl.LoginOut();
    }

    private static IEnumerable<string> KeysOfAccount() =>
        from server in ServerListHelper.GetMYLoginServerList()
        where ClientContext.SocialProfile != null
        from name in new[] { Keys.isFirstRechargeTodayNoTip, Keys.firstRechargeDayOfYear, Keys.TapFaceTodayNoTip, Keys.FractionId }
        select $"{ClientContext.SocialProfile!.UserId}|{server.Number("id")}|{name}";
}
