/*
 * These are compile-time constants, so other assemblies carry copies of the values built into them
 * and must be compiled again after a change here, or they keep the old ones.
 */
namespace com.stonecrow.vyr.config;

/// <summary>What settings count for while they aren't stored.</summary>
public static class ClientPrefDefaultValues
{
    public const string ClientToken = "";
    public const string LastLoginServerAddress = "";
    public const string LoginServerAddresses = "";
    public const string CachedResources = "";
    public const int ServerAddressIndex = -1;
    public const int FractionId = 0;
    public const int ProfileRank = 1;
    public const bool ExcludeAircraftSelection = true;
    public const bool BuildingsAutoPlacement = false;
    public const bool UnitInfoToggle = false;
}
