/*
 * Answers requests for a commander's statistics and adds two rankings by stars to the ratings, one
 * of players and one of clans. Register wires both up, and Describe builds the answer from the
 * general description, the profile itself and its deed counters. The rankings are handed over as
 * functions, so Ratings works them out anew for each request that needs them.
 */
namespace LocalServer.Profiles;

/// <summary>Tells anybody what a commander has done.</summary>
internal sealed class Statistics(World world)
{
    private const int StarsRating = 7, RatingTitle = 44050;

    /// <summary>Clients ignore an answer without a profile, which is how this one refuses.</summary>
    public void Register(Requests requests)
    {
        // Only the id is taken from the profile in the request; the figures come from the server's
        // own profile.
        requests.Handle<ProfileStatisticsRequest, ProfileStatisticsAnswer>((_, request) =>
            request.Profile != null && world.FindProfile(request.Profile.Id) is { } profile
                ? world.DescribeStatistics(profile, Describe(profile))
                : EmptyLists.FillIn(new ProfileStatisticsAnswer()));
        world.Ratings.AddPlayers(RatingGroup.General, StarsRating, RatingTitle, RankByStars);
        // Stars are added up as long, so a clan's total isn't held to the range of an int. Members
        // below the lowest rated rank count here, too.
        world.Ratings.AddClans(RatingGroup.General, StarsRating, RatingTitle, () => world.Clans.All
            .Select(clan => new Rated(clan.Id, clan.Members.Sum(member => (long)member.Stars))).OrderByDescending(rated => rated.Value));
    }

    /// <summary>
    /// Goes through the profiles of an account, not just the played one, so one account can hold
    /// several places. Those below rank 2 are left out before sorting.
    /// </summary>
    private IEnumerable<Rated> RankByStars() => world.Accounts.All.SelectMany(account => account.Profiles).Concat(world.Commanders.All)
        .Where(profile => world.Content.Profile.RankOf(profile).Id >= Ratings.LowestRank)
        .Select(profile => new Rated(profile.Id, profile.Stars)).OrderByDescending(rated => rated.Value);

    private ProfileStatisticsAnswer Describe(PlayerProfile profile)
    {
        // Deeds are read by name, so a name here must be the one under which the deed is noted.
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
