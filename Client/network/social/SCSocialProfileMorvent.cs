/*
 * Signs the player in through the publisher's account service and holds the resulting identity in
 * static fields that all instances share. Authenticate stores the caller's callback and asks the
 * service for a login; the answer arrives in LoginCallback, which chooses by its flag between
 * success, another way to log in, and a restart of the logon. ToAuthenticated then stores the
 * identity, passes it to SDKCtrl and only last calls back, since the callback reads the identity.
 */
namespace com.stonecrow.vyr.social;

/// <summary>The player's account on the publisher's platform. There is one for the whole run. A failed sign-in never calls back.</summary>
public class SCSocialProfileMorvent : ISCSocialProfile
{
    private const float TimeOfFailureMessage = 2;

    private static Action<bool>? m_loginCB;
    private static string m_userId = "";
    private static string m_authCode = "";

    public bool IsFake => false;

    /// <summary>
    /// Follows the configured login type, so a successful answer from another platform changes it.
    /// None (0) and ZemmoHall (4) have no case and fall back to SDKCtrl's m_social_type.
    /// </summary>
    public SocialPlatformType PlatformType => ChosenPlatformType;

    public string AuthCode => m_authCode;

    public string UserId => m_userId;

    public string UserDisplayName => "fake" + UserId;

    public string UserAvatarUrl => "";

    /// <summary>What the servers call the platform that the player has chosen.</summary>
    public static SocialPlatformType ChosenPlatformType => (ePlatform)ClientConfiguration.Instance.m_loginType switch
    {
        ePlatform.ePlatform_Pellum => SocialPlatformType.GameCenter,
        ePlatform.ePlatform_Zemmo => SocialPlatformType.PlayGames,
        ePlatform.ePlatform_Guest => SocialPlatformType.Guest,
        ePlatform.ePlatform_Apple => SocialPlatformType.Apple,
        _ => SDKCtrl.Instance!.m_social_type,
    };

    private static IAccountService Accounts => PlatformServices.Accounts;

    public static void LoginCallback(LoginRet ret)
    {
        SCDebug.Info("SCSocialProfileMorvent.LoginCallback: " + ret);
        // Done before the flag is looked at: any answer ends the wait, and SDKCtrl then stops the
        // failure it may have scheduled.
        SDKCtrl.Instance!.SetLoginCall(false);
        switch (ret.flag)
        {
            case LoginRet.Success:
                // The platform in the answer replaces the configured type in memory as well as in
                // the preferences.
                LoginCtrl.RecordLogin(ClientConfiguration.Instance.m_loginType = (int)ret.platform);
                ToAuthenticated(ret, ret.open_id);
                break;
            case LoginRet.LocalInvalid:
                LoginCtrl.LoginDefaut();
                break;
            case LoginRet.ZemmoNotInstalled:
                Accounts.QrCodeLogin(ePlatform.ePlatform_Zemmo);
                break;
            case LoginRet.PellumNotInstalled:
                Accounts.QrCodeLogin(ePlatform.ePlatform_Pellum);
                break;
            case LoginRet.NeedRealName:
                break;
            default:
                LoginCtrl.DelayMsgReload(LoginCtrl.LoginFailed, TimeOfFailureMessage);
                break;
        }
    }

    public void Authenticate(Action<bool> callback)
    {
        // Removing first keeps one subscription however often this runs; a second would handle
        // each answer twice.
        Accounts.LoginEvent -= LoginCallback;
        Accounts.LoginEvent += LoginCallback;
        SDKCtrl.Instance!.SetIsLogining(true);
        SDKCtrl.Instance.SetLoginCall(true);
        m_loginCB = callback;
        var type = ClientConfiguration.Instance.m_loginType;
        SCDebug.Info("SCSocialProfileMorvent.Authenticate authentication in: " + type);
        if (type == LoginCtrl.NoPlatform)
        {
            // A developer has chosen an identity of his own.
            SDKCtrl.Instance.SetLoginCall(false);
            // No service is asked, so the callback runs before Authenticate returns.
            ToAuthenticated(null, ClientConfiguration.Instance.SocialProfileUUID);
        }
        else if (type == LoginCtrl.RecordedLogin)
        {
            Accounts.Login(ePlatform.ePlatform_None);
        }
        else if ((ePlatform)type == ePlatform.ePlatform_Zemmo && !Accounts.IsPlatformInstalled(ePlatform.ePlatform_Zemmo) && !ClientConfiguration.IsAudit)
        {
            Accounts.QrCodeLogin(ePlatform.ePlatform_Zemmo);
        }
        else
        {
            Accounts.Login((ePlatform)type);
        }
    }

    public void SignOut()
    {
    }

    private static void ToAuthenticated(LoginRet? ret, string userId)
    {
        m_userId = userId;
        m_authCode = ret?.GetAccessToken() ?? "";
        SDKCtrl.Instance!.setCurrentLoginRet(ret, userId);
        if (m_loginCB is not { } callback)
            return;
        // Cleared before the call, so that a callback that starts another Authenticate keeps its
        // new callback and a repeated answer calls nobody.
        m_loginCB = null;
        SCSocialPlatformFactory.SetWasAuthentication();
        if (ret != null)
            TaskManager.Instance.Create(ReportSignIn());
        callback(true);
    }

    private static IEnumerator ReportSignIn()
    {
        // Some machines search for their own name for seconds.
        var address = Task.Run(TrevikUtil.GetLocalIp);
        while (!address.IsCompleted)
            yield return null;
        TrevikUtil.TrevikEvent("trevik_game_user_reg", ZintraManager.getDeviceID() + "|" + address.Result);
    }
}
