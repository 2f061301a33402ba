using com.stonecrow.common.analytics;
using com.stonecrow.common.network;
using com.stonecrow.vyr.client.entities;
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

    /// <summary>Null until the server has sent the player's configuration.</summary>
    public static ClientProfile? ActiveProfile { get; set; }

    /// <summary>The connection of the scene; the scene's object may be destroyed before the next one comes.</summary>
    public static INetworkConnector? ActiveNetworkConnector { get; set; }

    public static LoadingStateAnalyzer LoadingStatus { get; } = new();
}
