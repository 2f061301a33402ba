using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.platform;

/// <summary>Keeps the result of the platform's sign-in, remembers how the player came in, and signs him out.</summary>
public static class LoginCtrl
{
    private const string NoticeTitle = "提示", AgreeText = "同意", RefuseText = "拒绝";

    /// <summary>Nobody has signed in on this machine, or he has signed out.</summary>
    public const int NoLogin = -2;

    /// <summary>A sign-in that no platform was asked for.</summary>
    public const int NoPlatform = -1;

    public const string LoginFailed = "登录失败";

    public static LoginRet? CurrentRet { get; set; }

    /// <summary>A switch of accounts was refused, so the stored login type may be worth a try.</summary>
    public static bool loginStateMaybeChange { get; set; }

    public static int RecordedLogin => Preferences.GetInt(Key, NoLogin);

    private static string Key => ClientConfiguration.Instance.PrefKeys.LoginType;

    private static IAccountService Accounts => PlatformServices.Accounts;

    public static void Initialization()
    {
        Accounts.LoginEvent -= LoginCallback;
        Accounts.LoginEvent += LoginCallback;
        Accounts.WebviewEvent -= OnWebCallback;
        Accounts.WebviewEvent += OnWebCallback;
        loginStateMaybeChange = false;
    }

    public static void LoginCallback(LoginRet ret)
    {
        SCDebug.Debug("LoginCtrl MSG=" + ret);
        CurrentRet = ret.flag == LoginRet.Success ? ret : null;
        CheckPallon();
    }

    public static void CheckPallon()
    {
        if (ApplicationUtils.CurScene == VyrScene.Main)
            InitPayParams();
    }

    public static void InitPayParams()
    {
        if (CurrentRet is { } ret)
            Utils.SendCommonRequest("INIT_PAYMENT_PARAMS", new JsonObject { ["open_key"] = GetOpenKey(ret), ["pf"] = ret.pf, ["pf_key"] = ret.pf_key });
    }

    public static void OnWebCallback(string msgData)
    {
        SCDebug.Debug("OnWebCallback=" + msgData);
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_Web_Call, [msgData]);
    }

    /// <summary>The secret by which the payment service knows the player.</summary>
    public static string GetOpenKey(LoginRet? ret)
    {
        if (ret == null)
            return "";
        var key = ret.platform is ePlatform.ePlatform_Zemmo or ePlatform.ePlatform_ZemmoHall ? ret.GetPayToken() : ret.GetAccessToken();
        return key == "" ? "openKey" : key;
    }

    public static void SetSessionIDAndType(LoginRet? ret, out string sessionId, out string sessionType) => (sessionId, sessionType) = ret?.platform switch
    {
        null => ("", ""),
        ePlatform.ePlatform_Zemmo => ("openid", "kp_actoken"),
        ePlatform.ePlatform_Pellum => ("hy_gameid", "wc_actoken"),
        _ => ("hy_gameid", "st_dummy"),
    };

    /// <summary>Signs in at the payment service.</summary>
    public static void InitPallon(LoginRet? ret)
    {
        if (ret == null)
            return;
        SetSessionIDAndType(ret, out var sessionId, out var sessionType);
        ZintraManager.doLogin([ClientConfiguration.PaymentOfferId, ret.open_id, GetOpenKey(ret), ret.pf, ret.pf_key, sessionId, sessionType]);
    }

    public static void RecordLogin(int type)
    {
        Preferences.SetInt(Key, type);
        Preferences.Save();
    }

    /// <summary>Signs in once more the way it was done last, if there was one.</summary>
    public static void LoginDefaut()
    {
        SCDebug.Debug("LoginDefaut");
        if (RecordedLogin is NoLogin or NoPlatform)
            return;
        var platform = (ePlatform)RecordedLogin;
        if (platform is ePlatform.ePlatform_Pellum or ePlatform.ePlatform_Zemmo && !Accounts.IsPlatformInstalled(platform))
            Accounts.QrCodeLogin(platform);
        else
            Accounts.Login(platform);
    }

    /// <summary>Forgets the sign-in and the chosen server, and starts the logon anew.</summary>
    public static void LoginOut()
    {
        SCDebug.Debug("Login LoginOut");
        Preferences.Delete(Key);
        Preferences.Save();
        ZintraManager.LoginRet = null;
        ClientLogonContext.m_skipLoginMagicPanel = false;
        ClientLogonContext.m_skipSelectServerPanel = false;
        ClientConfiguration.Instance.m_loginType = NoPlatform;
        SDKPrivilege.CanAutoLogin = false;
        if (ClientContext.ActiveNetworkConnector != null)
            ClientContext.ActiveNetworkConnector.ToReloading(LogoutReason.None);
        PlatformServices.Operations.Logout();
        LuaManager.Instance.SendMsgToLua("GAME_LOGIN_OUT", "");
    }

    /// <summary>Shows the message after some seconds and signs out a second later, unless the task is stopped.</summary>
    public static int DelayMsgReload(string msg, float deley) => TaskManager.Instance.Create(DeleyMsgReloadCortine(msg, deley));

    public static void ShowProtocolChangedTips() => AskForConsent("ProtocolChanged");

    public static void ShowAgrees() => AskForConsent("AgreeText");

    private static IEnumerator DeleyMsgReloadCortine(string msg, float deley)
    {
        yield return RoutineWait.Seconds(deley);
        FloatingMessage.Show(FixedTexts.Get(msg));
        yield return RoutineWait.Seconds(1);
        LoginOut();
    }

    /// <summary>Whoever refuses leaves the game.</summary>
    private static void AskForConsent(string textKey)
    {
        if (ClientLogonContext.Screen != null)
            ClientLogonContext.Screen.ChooseWindow.ShowChooseOkOrCancel(
                FixedTexts.Get(NoticeTitle), LuaManager.Instance.GetI18n(textKey), false, null, ApplicationUtils.Quit, null, null, false,
                FixedTexts.Get(AgreeText), FixedTexts.Get(RefuseText));
    }
}
