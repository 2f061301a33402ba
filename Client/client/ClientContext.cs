namespace com.stonecrow.vyr.config;

/// <summary>What the whole client knows of the player, the session and the services that all scenes share.</summary>
public static partial class ClientContext
{
    /// <summary>The server marked the account as a tester's.</summary>
    public static bool IsTester { get; set; }
}
