/*
 * Turns a stored account into the configuration message that is sent when its player goes online.
 * Create gathers values from the account, the campaign and the server's content, and CreateProfile
 * adds the player's current profile. An account whose language has no locale gets the first
 * locale, so there must be at least one. Days since registration are whole ones: 47 hours count as
 * 1. Many parts are passed through EmptyLists.FillIn, each on its own.
 */
using com.stonecrow.vyr.entities.battle;

namespace LocalServer.Logon;

/// <summary>Makes the message that tells a player everything about himself.</summary>
internal sealed class UserConfigurations(World world)
{
    private const int DailyRank = 2;

    private readonly ServerContent content = world.Content;
    /// <summary>
    /// Used as both bounds for changing a name. The content must hold at least one rank, or making
    /// this object fails.
    /// </summary>
    private readonly ProfileRank firstRank = world.Content.Profile.ProfileRanks[0];

    /// <summary>All anew for each player, since features fill in values of his.</summary>
    public UserConfiguration Create(PlayerAccount account) => EmptyLists.FillIn(new UserConfiguration
    {
        AccountId = account.Id,
        Tester = account.IsTester,
        Gold = account.Gold,
        MinLogicVersion = Battle.VERSION_CURR,
        CurrentProfile = CreateProfile(account),
        MissionResults = [.. content.Campaign.MissionsOf(account.Profile).Select(mission => CampaignRules.ResultOf(account.Profile, mission))],
        Locale = content.Localization.Locales.FirstOrDefault(locale => locale.Language == account.Language, content.Localization.Locales[0]),
        DaysAfterRegistration = (World.Now - account.Registered).Days,
        ChangeNameFreeRankMax = firstRank,
        ChangeNameRankMin = firstRank,
        BattleNetworkConfiguration = new BattleNetworkConfiguration { ReceiveMessageTimeout = 10000 },
        TourUserConfiguration = new TourUserConfiguration { Profile = new(), Hint = "" },
        RatingConfiguration = EmptyLists.FillIn(new RatingConfiguration { RatingPageSize = ListPages.Length }),
        SaleConfiguration = EmptyLists.FillIn(new SaleUserConfiguration { FirstPackPurchased = true }),
        LotteryConfiguration = EmptyLists.FillIn(new LotteryConfiguration()),
        DailyConfiguration = EmptyLists.FillIn(new DailyConfiguration { RankMin = DailyRank }),
        SkillPointsConfiguration = EmptyLists.FillIn(new SkillPointsConfiguration()),
        EventUserConfiguration = new EventUserConfiguration(),
        UpgradeConfiguration = new UpgradeConfiguration { DurationDivider = 1 },
        PremiumConfiguration = new PremiumConfiguration(),
        CompanyLinks = new CompanyLinks(),
    });

    private Profile CreateProfile(PlayerAccount account)
    {
        var profile = account.Profile;
        var boosts = new OrderedDictionary<BoostType, int>();
        // Profiles store boosts by number, but the message needs the type itself. A number that
        // the content doesn't know is left out of the message and stays in the stored profile:
        // with {1: 5, 99: 2} and no type 99, only the five are sent.
        foreach (var (id, count) in profile.Boosts)
        {
            if (content.Battle.Types.Boosts.TryGetValue(id, out var boost))
                boosts.Add(boost, count);
        }
        var own = world.Describe(profile, new Profile(profile.Id)
        {
            Credits = profile.Credits,
            Gold = account.Gold,
            Tokens = profile.Tokens,
            Boosts = boosts,
        });
        // Find gives null for a country that isn't in the content; the profile then keeps the one
        // it already has.
        own.Country = content.Profile.Countries.Find(country => country.Id == account.Country) ?? own.Country;
        return EmptyLists.FillIn(own);
    }
}
