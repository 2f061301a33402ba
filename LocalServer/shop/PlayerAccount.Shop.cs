namespace LocalServer.Accounts;

internal sealed partial class PlayerAccount
{
    public DateTime PremiumEnd { get; set; }

    /// <summary>Others see a mark beside his name while he has premium.</summary>
    public bool ShowsPremium { get; set; } = true;

    public bool ShowsEnemies { get; set; } = true;

    public bool TakesPremiumStars { get; set; } = true;

    /// <summary>The packs that he has bought, and when what they give ends.</summary>
    public Dictionary<int, DateTime> Packs { get; init; } = [];

    /// <summary>Boosts that he has marked, the dearest first.</summary>
    public List<int> FavouriteBoosts { get; init; } = [];

    /// <summary>His purchases bring nothing to his clan.</summary>
    public bool GivesClanNothing { get; set; }

    /// <summary>The clan doesn't hear from whom it is.</summary>
    public bool GivesClanSecretly { get; set; }

    public bool HasPremium => PremiumEnd > World.Now;
}
