/*
 * Names social platforms for display and keeps the player's identity in the preferences. Saving a
 * profile writes its platform type, user id, name and avatar address; saving null writes a marker
 * as the type and deletes the other three.
 */
namespace com.stonecrow.vyr.social;

public static class SCSocialProfileHelpers
{
    /// <summary>Nothing is stored yet.</summary>
    public const int UndefinedSocialPlatformType = -2;

    /// <summary>The player has signed out.</summary>
    public const int UnknownSocialPlatformType = -1;

    /// <summary>The name of the device's own platform; a desktop has none.</summary>
    public static string GetSocialPlatformName() => GetSocialPlatformName((SocialPlatformType)UnknownSocialPlatformType, true);

    /// <param name="canError">An unknown platform is worth an error.</param>
    public static string GetSocialPlatformName(SocialPlatformType platformType, bool canError)
    {
        switch (platformType)
        {
            case SocialPlatformType.PlayGames:
                return Texts.Get(LocalizationStringIds.S1951);
            case SocialPlatformType.GameCenter:
                return Texts.Get(LocalizationStringIds.S1950);
            default:
                // The flag decides just about the log; the text returned is the same, and it isn't
                // localized.
                if (canError)
                    SCDebug.Error("Invalid platform type (" + platformType + ")");
                return "Unknown";
        }
    }

    /// <summary>Remembers the identity for the next start, or that there is none.</summary>
    public static void SaveSocialProfileToPrefs(ISCSocialProfile? profile)
    {
        // Cleared for a null profile too, so signing out also resets it.
        SCSocialPlatformFactory.IsSocialProfileLoadedFromCache = false;
        var keys = ClientConfiguration.Instance.PrefKeys;
        // Names just the platform type, which keeps the user's id and name out of the log.
        SCDebug.Info("SaveSocialProfileToPrefs::socialProfile=" + (profile == null ? "null" : "{platformType=" + profile.PlatformType + "}"));
        if (profile != null)
        {
            // AuthCode isn't among the values stored here.
            Preferences.SetInt(keys.SocialPlatformType, (int)profile.PlatformType);
            Preferences.SetString(keys.SocialUID, profile.UserId);
            Preferences.SetString(keys.SocialUserName, profile.UserDisplayName);
            Preferences.SetString(keys.SocialUserAvatar, profile.UserAvatarUrl);
        }
        else
        {
            // Written rather than deleted, so that a player who signed out (-1) can be told from
            // one for whom nothing was stored (-2).
            Preferences.SetInt(keys.SocialPlatformType, UnknownSocialPlatformType);
            Preferences.Delete(keys.SocialUID);
            Preferences.Delete(keys.SocialUserName);
            Preferences.Delete(keys.SocialUserAvatar);
        }
        Preferences.Save();
    }
}
