/*
 * Measures achievements by the counters in a profile's Deeds; no progress is stored beside them.
 * Register hooks this up to the statistics, the rating, the popups and the noted deeds. When a
 * deed is noted, Pay looks for levels newly reached, books their rewards and queues a popup, which
 * Describe later turns into a message from the level's id alone.
 */
using com.stonecrow.vyr.messages.achievements;
using com.stonecrow.vyr.messages.ratings;

namespace LocalServer.Profiles;

/// <summary>Follows what players do, and pays each level of an achievement once.</summary>
internal sealed class Achievements(World world)
{
    private const string Popup = "achievement";
    private const int RatingCategory = 10, RatingTitle = 44054;

    private List<Achievement> All => world.Content.Profile.Achievements;

    public void Register(Requests requests)
    {
        requests.Handle<AchievementStatisticsRequest, AchievementStatisticsAnswer>((player, _) => new()
        {
            Values = new(All.Select(achievement => KeyValuePair.Create(achievement.Id, ValueOf(player.Profile, achievement)))),
        });
        world.Ratings.AddPlayers(RatingGroup.Achievements, RatingCategory, RatingTitle, Rank, RatingPageAnswer.RATING_TYPE_ACHIEVE);
        world.Popups.Describe<int>(Popup, Describe);
        world.Deeds.Noted += (profile, deed, _) => Pay(profile, deed);
        world.DescribingStatistics += (profile, statistics) => (statistics.Game_blue_achieve_count, statistics.Game_red_achieve_count, statistics.Game_gold_achieve_count) =
            (CountOf(profile, 1), CountOf(profile, 2), CountOf(profile, 3));
    }

    /// <summary>
    /// Both commanders of an account are ranked, each for himself. Levels go in as 3, 2, 1, and
    /// whoever has reached none is left out.
    /// </summary>
    private IEnumerable<Rated> Rank() => world.Accounts.All.SelectMany(account => account.Profiles)
        .Select(profile => new Rated(profile.Id, AchievementCounts.ToValue(CountOf(profile, 3), CountOf(profile, 2), CountOf(profile, 1))))
        .Where(rated => rated.Value > 0).OrderByDescending(rated => rated.Value);

    /// <summary>How many achievements he has brought to that level.</summary>
    private int CountOf(PlayerProfile profile, int level) =>
        All.Count(achievement => achievement.Levels.Exists(one => one.Level == level && one.Value <= ValueOf(profile, achievement)));

    private static int ValueOf(PlayerProfile profile, Achievement achievement) => profile.Deeds[achievement.Statistics.Name];

    /// <summary>
    /// Null when the content no longer has a level with that id. The date is that of the
    /// describing, not of the deed.
    /// </summary>
    private AchievementReachedNotification? Describe(PlayerProfile profile, int levelId) =>
        All.Find(achievement => achievement.Levels.Exists(level => level.Id == levelId)) is not { } achievement ? null
            : new() { Achievement = achievement, AchievementLevel = achievement.Levels.Find(level => level.Id == levelId)!, Date = World.Now };

    /// <summary>
    /// Goes by the total, not by the amount just noted, so one deed can pay several levels: with
    /// levels at 10 and 50, a jump from 5 to 60 pays both.
    /// </summary>
    private void Pay(PlayerProfile profile, string deed)
    {
        foreach (var level in All.Where(achievement => achievement.Statistics.Name == deed).SelectMany(achievement => achievement.Levels))
        {
            // A total equal to the level's value is enough, as in CountOf. Without an account
            // nothing is paid, and the level isn't marked either.
            if (level.Value > profile.Deeds[deed] || profile.PaidAchievements.Contains(level.Id) || world.FindByProfile(profile.Id) is not { } account)
                continue;
            // Without this mark the next deed of the same name would pay the level again.
            profile.PaidAchievements.Add(level.Id);
            world.Balances.Add(account, Balance.Credits, level.GiveCredits);
            world.Balances.Add(account, Balance.Gold, level.GiveGold);
            world.Balances.Add(account, Balance.Tokens, level.GiveTokens);
            world.Popups.Add(profile, Popup, level.Id);
        }
    }
}
