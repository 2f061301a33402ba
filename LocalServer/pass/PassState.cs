namespace LocalServer.Accounts;

internal sealed partial class PlayerAccount
{
    public PassState Pass { get; set; } = new();
}

/// <summary>How far a player is in the battle pass of the season that began on that day.</summary>
internal sealed class PassState
{
    /// <summary>What the season is remembered by, since its number comes back.</summary>
    public DateTime Season { get; init; }

    /// <summary>0 for none, then the pass and the great pass.</summary>
    public int Kind { get; set; }

    public int Level { get; set; } = 1;

    /// <summary>Within the level.</summary>
    public int Exp { get; set; }

    /// <summary>Pay in the exchange.</summary>
    public int Coins { get; set; }

    /// <summary>The slots that were claimed, by level.</summary>
    public Dictionary<int, List<int>> Claimed { get; init; } = [];

    public Dictionary<int, int> Exchanged { get; init; } = [];

    public DateTime Week { get; set; }

    public int WeekExp { get; set; }

    /// <summary>How many tasks were changed for others this week.</summary>
    public int WeekRefreshes { get; set; }

    public List<PassTask> Tasks { get; init; } = [];

    /// <summary>Tasks that were paid since he last looked at the pass.</summary>
    public List<int> NewlyPaid { get; init; } = [];
}

internal sealed record PassTask(int Id, int Week, int Progress = 0, bool IsPaid = false, bool IsFixed = false);
