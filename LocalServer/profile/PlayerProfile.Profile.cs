namespace LocalServer.Accounts;

/// <param name="End">Null for one that stays.</param>
internal sealed record WonFrame(DateTime Won, DateTime? End);

internal sealed partial class PlayerProfile
{
    /// <summary>The one that he wears; 0 for the usual one of his faction.</summary>
    public int Head { get; set; }

    /// <summary>The one that he wears; 0 for the usual one.</summary>
    public int Frame { get; set; }

    /// <summary>Those that he has bought or won, beside those that everybody has.</summary>
    public List<int> Heads { get; init; } = [];

    public Dictionary<int, WonFrame> Frames { get; init; } = [];

    public string Signature { get; set; } = "";

    /// <summary>How many of each, by the number of its type.</summary>
    public Dictionary<int, int> Medals { get; init; } = [];

    /// <summary>The levels of achievements that have been paid.</summary>
    public List<int> PaidAchievements { get; init; } = [];

    /// <summary>Learned points of each skill.</summary>
    public Dictionary<int, sbyte> Skills { get; init; } = [];
}
