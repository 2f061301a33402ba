namespace LocalServer.Profiles;

/// <summary>Tells anybody what a commander has done.</summary>
internal sealed class Statistics(World world)
{
    /// <summary>Clients ignore an answer without a profile, which is how this one refuses.</summary>
    public void Register(Requests requests) => requests.Handle<ProfileStatisticsRequest, ProfileStatisticsAnswer>((_, request) =>
        request.Profile != null && world.FindProfile(request.Profile.Id) is { } profile
            ? world.DescribeStatistics(profile, Describe(profile))
            : EmptyLists.FillIn(new ProfileStatisticsAnswer()));

    private ProfileStatisticsAnswer Describe(PlayerProfile profile)
    {
        var (description, deeds) = (world.Describe(profile), profile.Deeds);
        return EmptyLists.FillIn(new ProfileStatisticsAnswer
        {
            Profile = description,
            Level = description.Level.Id,
            Xp = profile.Experience,
            Stars = profile.Stars,
            Rank = description.Rank,
            WinratioTotal = description.WinratioTotal,
            WinratioCurrent = description.WinratioCurrent,
            Pve_stars = CampaignRules.StarsOf(profile),
            Pve_battles = deeds["missions"],
            Pve_wins = deeds["missions_won"],
            Game_campaign = profile.Missions.Count,
            Game_mission_3star = profile.Missions.Values.Count(won => won.Stars == WonMission.AllStars),
            Pvp_stars = deeds["matches_stars"],
            Pvp_battles = deeds["matches"],
            Pvp_wins = deeds["matches_won"],
            Champ_stars = deeds["tournaments_stars"],
            Champ_battles = deeds["tournaments"],
            Champ_wins = deeds["tournaments_won"],
            Skirmish_stars = deeds["cooperative_stars"],
            Skirmish_battles = deeds["cooperative"],
            Skirmish_wins = deeds["cooperative_won"],
        });
    }
}
