namespace LocalServer.Profiles;

/// <summary>Tells anybody what a commander has done.</summary>
internal sealed class Statistics(World world)
{
    public void Register(Requests requests) => requests.Handle<ProfileStatisticsRequest, ProfileStatisticsAnswer>((_, request) =>
        request.Profile != null && world.FindProfile(request.Profile.Id) is { } profile ? Describe(profile) : new());

    private ProfileStatisticsAnswer Describe(PlayerProfile profile)
    {
        var description = world.Describe(profile);
        return new()
        {
            Profile = description,
            Level = description.Level.Id,
            Xp = profile.Experience,
            Stars = profile.Stars,
            Rank = description.Rank,
            WinratioTotal = description.WinratioTotal,
            WinratioCurrent = description.WinratioCurrent,
            Rewards = [],
        };
    }
}
