namespace LocalServer.Accounts;

internal sealed partial class PlayerProfile
{
    /// <summary>Quests that he has read, and those whose reward he has taken, by number.</summary>
    public HashSet<int> ReadQuests { get; init; } = [];

    public HashSet<int> FinishedQuests { get; init; } = [];

    public ContractDay Contracts { get; set; } = new(default, [], 0, false);
}

/// <summary>The contracts of a day.</summary>
/// <param name="StreakDay">How many days in a row were complete before this one, from 0 to 6.</param>
internal sealed record ContractDay(DateTime Date, List<Contract> Contracts, int StreakDay, bool IsStreakPaid)
{
    public bool IsComplete => Contracts.Count > 0 && Contracts.TrueForAll(contract => contract.IsPaid);
}

/// <param name="Before">How often he had done it in all time when he got the contract.</param>
internal sealed record Contract(int Type, int Before, bool IsPaid);
