using com.stonecrow.common.logging;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.platform;

namespace com.stonecrow.vyr.social;

/// <summary>The player's account on the publisher's platform. There is one for the whole run.</summary>
public class SCSocialProfileMorvent : ISCSocialProfile
{
    private const string LoginFailed = "登录失败";
    private const float TimeOfFailureMessage = 2;

    private Action<bool>? m_loginCB;

    public SCSocialProfileMorvent() => ZintraManager.OnLogin += LoginCallback;

    public bool IsFake => false;

    public SocialPlatformType PlatformType => (ePlatform)ClientConfiguration.Instance.m_loginType switch
    {
        ePlatform.ePlatform_Pellum => SocialPlatformType.GameCenter,
        ePlatform.ePlatform_Zemmo => SocialPlatformType.PlayGames,
        ePlatform.ePlatform_Guest => SocialPlatformType.Guest,
        ePlatform.ePlatform_Apple => SocialPlatformType.Apple,
        _ => SDKCtrl.Instance == null ? SocialPlatformType.Unknow : SDKCtrl.Instance.m_social_type,
    };

    public string AuthCode { get; private set; } = "";

    public string UserId { get; private set; } = "";

    public string UserDisplayName => "fake" + UserId;

    public string UserAvatarUrl => "";

    public void Authenticate(Action<bool> callback)
    {
        m_loginCB = callback;
        var configuration = ClientConfiguration.Instance;
        SCDebug.Info("SCSocialProfileMorvent.Authenticate authentication in: " + configuration.m_loginType);
        if (configuration.m_loginType >= 0 || configuration.SocialProfileUUID == "")
        {
            ZintraManager.Login((ePlatform)configuration.m_loginType);
            return;
        }
        // A developer has chosen an identity of his own.
        UserId = configuration.SocialProfileUUID;
        AuthCode = "";
        ToAuthenticated(null);
    }

    public void SignOut()
    {
    }

    private void LoginCallback(LoginRet ret)
    {
        SCDebug.Info("SCSocialProfileMorvent.LoginCallback: flag=" + ret.flag + ", platform=" + ret.platform);
        switch (ret.flag)
        {
            case LoginRet.Success:
                UserId = ret.open_id;
                AuthCode = ret.GetAccessToken();
                ClientConfiguration.Instance.m_loginType = (int)ret.platform;
                LoginCtrl.RecordLogin((int)ret.platform);
                ToAuthenticated(ret);
                break;
            case LoginRet.LocalInvalid:
                LoginCtrl.LoginDefaut();
                break;
            case LoginRet.NeedRealName:
                break;
            default:
                LoginCtrl.DelayMsgReload(LoginFailed, TimeOfFailureMessage);
                break;
        }
    }

    private void ToAuthenticated(LoginRet? ret)
    {
        if (SDKCtrl.Instance != null)
            SDKCtrl.Instance.setCurrentLoginRet(ret, UserId);
        if (m_loginCB is not { } callback)
            return;
        m_loginCB = null;
        SCSocialPlatformFactory.SetWasAuthentication();
        callback(true);
    }
}
