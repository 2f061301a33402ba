namespace LocalServer.Accounts;

internal sealed partial class PlayerAccount
{
    /// <summary>Of both factions and halves.</summary>
    public List<TalentPlan> TalentPlans { get; set; } = [];

    /// <summary>How many more plans he has paid for.</summary>
    public int PaidTalentPlans { get; set; }
}

/// <summary>A choice of talents, with the names that clients know its members by.</summary>
internal sealed record TalentPlan(int Id, List<int> UpgradeLevelIds, string Name, int Fraction, int UnitType, bool InUse);
