namespace LocalServer.Accounts;

internal sealed partial class PlayerProfile
{
    private const int MostCompanions = 20;

    /// <summary>The profiles with whom or against whom he has fought last, the latest first.</summary>
    public List<int> Companions { get; init; } = [];

    public void NoteCompanions(BattlePlan plan)
    {
        foreach (int id in plan.Participants.Where(one => one.AccountId != null && one.Profile.Id != Id).Select(one => one.Profile.Id))
        {
            Companions.Remove(id);
            Companions.Insert(0, id);
        }
        Companions.RemoveRange(Math.Min(MostCompanions, Companions.Count), Math.Max(Companions.Count - MostCompanions, 0));
    }
}
