/*
 * Two identities that work without a platform behind them. One takes its values from a
 * SocialProfileExt and signs in at once, the other has fixed values and refuses each sign-in.
 */
namespace com.stonecrow.vyr.social;

/// <summary>An identity that was stored or sent by the server. It needs no platform.</summary>
public class SCSocialProfileCache(SocialProfileExt socialProfile) : ISCSocialProfile
{
    public bool IsFake => true;

    /// <summary>
    /// The cast isn't checked: a number without a name in the enum passes through, and
    /// GetSocialPlatformName then answers "Unknown".
    /// </summary>
    public SocialPlatformType PlatformType => (SocialPlatformType)socialProfile.Type;

    public string AuthCode => socialProfile.AuthCode;

    public string UserId => socialProfile.UserId;

    public string UserDisplayName => socialProfile.UserDisplayName;

    public string UserAvatarUrl => socialProfile.UserAvatarUrl;

    public void Authenticate(Action<bool> callback)
    {
        SCDebug.Info("SCSocialProfileCache.Authenticate::Fake authentication in " + SCSystemInfo.Platform);
        // Set before the callback, so that code run by it already sees IsWasAuthentication as
        // true.
        SCSocialPlatformFactory.SetWasAuthentication();
        callback(true);
    }

    public void SignOut()
    {
    }
}

/// <summary>An identity that nobody accepts.</summary>
public class SCSocialProfileDummy : ISCSocialProfile
{
    public bool IsFake => true;

    public SocialPlatformType PlatformType => SocialPlatformType.PlayGames;

    public string AuthCode => "";

    public string UserId => "";

    public string UserDisplayName => "";

    public string UserAvatarUrl => "";

    public void Authenticate(Action<bool> callback) => callback(false);

    public void SignOut()
    {
    }
}
