namespace LocalServer.Accounts;

internal sealed partial class PlayerProfile
{
    /// <summary>The levels of talents and research that he has, as of the last look at the clock.</summary>
    public HashSet<int> Upgrades { get; init; } = [];

    public List<RunningResearch> RunningResearch { get; init; } = [];

    /// <summary>Levels that have been finished while he was away.</summary>
    public List<int> UntoldUpgrades { get; init; } = [];

    /// <summary>What they have cost. It counts as spent when he is told of them.</summary>
    public int UntoldPrice { get; set; }

    /// <summary>Levels that he has given up again. Their price was paid back, so it never counts as spent a second time.</summary>
    public HashSet<int> TakenBack { get; init; } = [];

    /// <summary>The strike silo has had to be earned since his first visit, or he keeps it from before.</summary>
    public bool IsSiloSettled { get; set; }

    /// <summary>Timers don't outlive the server, so whoever wants to know looks at the clock.</summary>
    public HashSet<int> FinishResearch()
    {
        foreach (var done in RunningResearch.Where(research => research.Finish <= World.Now).ToList())
        {
            RunningResearch.Remove(done);
            Upgrades.Add(done.LevelId);
            UntoldUpgrades.Add(done.LevelId);
            UntoldPrice += done.Price;
        }
        return Upgrades;
    }
}

/// <summary>A level that is being researched until then.</summary>
/// <param name="IsQuick">It was begun while the player had the pack that shortens research.</param>
/// <param name="Price">Hasn't counted as spent yet.</param>
internal sealed record RunningResearch(int LevelId, DateTime Finish, bool IsQuick = false, int Price = 0);
