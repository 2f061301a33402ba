namespace com.stonecrow.vyr.social;

public static class SCSocialPlatformFactory
{
    private static SCSocialProfileMorvent? m_socialMorventProfile;

    public static bool IsOnlyOnceAuthenticationAllowed => false;

    /// <summary>Somebody has signed in during this run.</summary>
    public static bool IsWasAuthentication { get; private set; }

    public static bool IsSocialProfileLoadedFromCache { get; set; }

    /// <summary>The player can't change the platform on a desktop.</summary>
    public static bool IsSocialAuthAvailable => false;

    /// <summary>The one account on the platform.</summary>
    public static ISCSocialProfile Activate() => m_socialMorventProfile ??= new SCSocialProfileMorvent();

    public static ISCSocialProfile Create(SocialProfileExt socialProfile) => new SCSocialProfileCache(socialProfile);

    public static void SetWasAuthentication() => IsWasAuthentication = true;
}
