using com.stonecrow.ember;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.platform;

/// <summary>The bridge to the platform's services. So far it only knows who is signed in.</summary>
public partial class SDKCtrl : StagehandSingleton<SDKCtrl>
{
    private string m_userid = "";

    public LoginRet? currentLoginRet { get; private set; }

    public SocialPlatformType m_social_type { get; set; } = SocialPlatformType.GameCenter;

    public string GetUserId() => currentLoginRet?.open_id ?? m_userid;

    /// <param name="lrt">Null after a sign-in that no platform was asked for.</param>
    public void setCurrentLoginRet(LoginRet? lrt, string userID)
    {
        currentLoginRet = lrt;
        m_userid = userID;
    }
}
