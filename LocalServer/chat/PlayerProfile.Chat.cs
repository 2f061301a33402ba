namespace LocalServer.Accounts;

internal sealed partial class PlayerProfile
{
    /// <summary>An aversion doesn't last for ever, since no window takes it back.</summary>
    public static readonly TimeSpan AversionLength = TimeSpan.FromDays(30);

    /// <summary>When he began to ignore each of <see cref="Ignored"/>.</summary>
    public Dictionary<int, DateTime> IgnoredSince { get; init; } = [];

    /// <summary>Profiles whose public posts he doesn't want to read.</summary>
    public Dictionary<int, DateTime> MutedSince { get; init; } = [];

    /// <summary>Profiles that he has taken for friends. They needn't know.</summary>
    public List<int> Friends { get; init; } = [];

    /// <summary>Whether he wants neither posts nor rooms nor invitations of that profile.</summary>
    public bool IsIgnoring(int profileId) =>
        Ignored.Contains(profileId) && World.IsRecent(IgnoredSince.GetValueOrDefault(profileId, World.Now), AversionLength);

    public bool IsMuting(int profileId) => MutedSince.TryGetValue(profileId, out var since) && World.IsRecent(since, AversionLength);

    public void Ignore(int profileId)
    {
        Forgive(profileId);
        Ignored.Add(profileId);
        IgnoredSince[profileId] = World.Now;
    }

    public void Forgive(int profileId)
    {
        Ignored.Remove(profileId);
        IgnoredSince.Remove(profileId);
        MutedSince.Remove(profileId);
    }
}
