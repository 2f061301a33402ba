/*
 * Reads the active profile and the premium state afresh on each call and keeps nothing; asking
 * before they are set ends in a NullReferenceException.
 */
namespace com.stonecrow.vyr.client.entities;

public enum ClientFractionType
{
    Confederation = 1,
    Resistance = 2,
}

/// <summary>Questions about the active profile, which has to be there.</summary>
public static class ClientProfileUtils
{
    public static ClientFractionType GetFractionType() => (ClientFractionType)ClientContext.ActiveProfile!.Fraction.Id;

    public static int GetRank() => ClientContext.ActiveProfile!.Profile.Rank.Id;

    public static bool IsPremium() => ClientMainContext.PremiumConfiguration!.Dt > Utils.ServerDateTimeNow;
}
