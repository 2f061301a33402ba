using com.stonecrow.common.logging;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.messages.session;

namespace com.stonecrow.vyr.platform;

/// <summary>Remembers how the player signed in, and signs him out.</summary>
public static partial class LoginCtrl
{
    private const int NoLogin = -2;

    private static string Key => ClientConfiguration.Instance.PrefKeys.LoginType;

    public static void RecordLogin(int type)
    {
        Preferences.SetInt(Key, type);
        Preferences.Save();
    }

    /// <summary>Signs in once more the way it was done last, if there was one.</summary>
    public static void LoginDefaut()
    {
        var type = Preferences.GetInt(Key, NoLogin);
        if (type >= 0)
            ZintraManager.Login((ePlatform)type);
    }

    /// <summary>Gives up a sign-in and starts the logon anew.</summary>
    public static void DelayMsgReload(string msg, float deley)
    {
        SCDebug.Warning(msg);
        if (ClientContext.ActiveNetworkConnector != null)
            ClientContext.ActiveNetworkConnector.ToReloading(LogoutReason.None);
    }
}
