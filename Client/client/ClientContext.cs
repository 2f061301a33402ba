using com.stonecrow.vyr.localization;
using com.stonecrow.vyr.social;

namespace com.stonecrow.vyr.config;

/// <summary>What the whole client knows of the player, the session and the services that all scenes share.</summary>
public static partial class ClientContext
{
    /// <summary>The server marked the account as a tester's.</summary>
    public static bool IsTester { get; set; }

    public static LocalizationContext Localization { get; } = new();

    /// <summary>Null before the platform's sign-in.</summary>
    public static ISCSocialProfile? SocialProfile { get; set; }

    /// <summary>The number of the game server chosen at the logon.</summary>
    public static int ZoneID { get; set; }
}
