namespace LocalServer.Accounts;

/// <summary>A commander of one faction, as others know him. Features add their members.</summary>
internal sealed partial class PlayerProfile : StoredPart
{
    public required int Id { get; init; }

    public required string Name { get; set; }

    public required int Fraction { get; init; }

    public int Credits { get; set; }

    public int Tokens { get; set; }

    public int Experience { get; set; }

    public int Stars { get; set; }

    /// <summary>The rank that the player has been told of, counted from 0. His stars may be good for a higher one.</summary>
    public int RankIndex { get; set; }

    /// <summary>How many of each boost, by id.</summary>
    public Dictionary<int, int> Boosts { get; init; } = [];

    public bool IsSound() =>
        Id > 0 && Fraction is ChooseProfileRequest.CONFEDERATION or ChooseProfileRequest.RESISTANCE &&
        new[] { Credits, Tokens, Experience, Stars, RankIndex }.Concat(Boosts.Values).All(amount => amount >= 0);
}
