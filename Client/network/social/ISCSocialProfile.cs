namespace com.stonecrow.vyr.social;

/// <summary>The player's identity on the platform that signed him in.</summary>
public interface ISCSocialProfile
{
    /// <summary>The identity doesn't come from a sign-in of this run.</summary>
    bool IsFake { get; }

    SocialPlatformType PlatformType { get; }

    /// <summary>A secret that proves the identity.</summary>
    string AuthCode { get; }

    string UserId { get; }

    string UserDisplayName { get; }

    string UserAvatarUrl { get; }

    /// <summary>Calls back with whether it worked; not at all when the platform stays silent.</summary>
    void Authenticate(Action<bool> callback);

    void SignOut();
}
