namespace com.stonecrow.vyr.platform;

public enum WakeType
{
    None,
    PellumWakeUp,
    ZemmoWakeUp,
}

/// <summary>What a messenger said when it started or woke the game.</summary>
public static class SDKPrivilege
{
    /// <summary>1 after a start from a messenger's game centre.</summary>
    public static int LoginPrivileg { get; set; }

    public static int LoginPriFromServer { get; set; }

    public static WakeType WakeUpType { get; set; }

    public static string WakeUpOpenId { get; set; } = "";

    /// <summary>The waking account is another than the one that is signed in.</summary>
    public static bool NeedSwitch { get; set; }

    public static bool CanAutoLogin { get; set; }

    public static ePlatform WakingPlatform => WakeUpType == WakeType.PellumWakeUp ? ePlatform.ePlatform_Pellum : ePlatform.ePlatform_Zemmo;

    public static void Initialization()
    {
        LoginPrivileg = 0;
        WakeUpType = WakeType.None;
        WakeUpOpenId = "";
        NeedSwitch = CanAutoLogin = false;
    }

    /// <summary>Asks the player which account he wants, unless he is in a battle.</summary>
    public static void NoticeNeedSelectAccount()
    {
        NeedSwitch = true;
        switch (ApplicationUtils.CurScene)
        {
            case VyrScene.None or VyrScene.Splash or VyrScene.Logon:
                // Without a connector yet, the logon's launch will ask.
                if (ClientContext.ActiveNetworkConnector != null)
                    ClientContext.ActiveNetworkConnector.ConnectorStateAdd(new CSSwitchAccount());
                break;
            case VyrScene.Main:
                LuaManager.Instance.SendMsgToLua("SWITCH_ACCOUNT", "");
                break;
            default:
                SCDebug.Debug("其余场景不处理异账号");
                Initialization();
                PlatformServices.Accounts.SwitchUser(false);
                break;
        }
    }

    public static void SureSwitch()
    {
        if (WakeUpType == WakeType.None)
        {
            SCDebug.Error("WAKE UP PLAFORM ERROR");
            return;
        }
        if (!PlatformServices.Accounts.SwitchUser(true))
        {
            PlatformServices.Accounts.Logout();
            LoginCtrl.CurrentRet = null;
            LoginCtrl.loginStateMaybeChange = true;
        }
        LoginCtrl.LoginOut();
        LoginCtrl.RecordLogin(ClientConfiguration.Instance.m_loginType = (int)WakingPlatform);
    }
}
