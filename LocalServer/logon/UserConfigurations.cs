using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.clan;

namespace LocalServer.Logon;

/// <summary>Makes the message that tells a player everything about himself.</summary>
internal sealed class UserConfigurations(ServerContent content)
{
    private const int DailyRank = 2;

    private readonly ProfileRank firstRank = content.Profile.ProfileRanks[0];
    private readonly TourUserConfiguration tournament = new() { Profile = new(), Hint = "" };
    private readonly RatingConfiguration rating = EmptyLists.FillIn(new RatingConfiguration { RatingPageSize = 20 });
    private readonly SaleUserConfiguration sale = EmptyLists.FillIn(new SaleUserConfiguration { FirstPackPurchased = true });
    private readonly LotteryConfiguration lottery = EmptyLists.FillIn(new LotteryConfiguration());
    private readonly DailyConfiguration daily = EmptyLists.FillIn(new DailyConfiguration { RankMin = DailyRank });
    private readonly SkillPointsConfiguration skillPoints = EmptyLists.FillIn(new SkillPointsConfiguration());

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
        ClanConfiguration = EmptyLists.FillIn(new ClanConfiguration
        {
            ClanCreateRank = firstRank,
            ClanJoinRank = firstRank,
            NameMaxLen = 14,
            DescriptionMaxLen = 60,
        }),
        TourUserConfiguration = tournament,
        RatingConfiguration = rating,
        SaleConfiguration = sale,
        LotteryConfiguration = lottery,
        DailyConfiguration = daily,
        SkillPointsConfiguration = skillPoints,
        EventUserConfiguration = new EventUserConfiguration(),
        UpgradeConfiguration = new UpgradeConfiguration { DurationDivider = 1 },
        PremiumConfiguration = new PremiumConfiguration(),
        CompanyLinks = new CompanyLinks(),
    });

    private Profile CreateProfile(PlayerAccount account)
    {
        var profile = account.Profile;
        var boosts = new OrderedDictionary<BoostType, int>();
        foreach (var (id, count) in profile.Boosts)
        {
            if (content.Battle.Types.Boosts.TryGetValue(id, out var boost))
                boosts.Add(boost, count);
        }
        return EmptyLists.FillIn(new Profile(profile.Id)
        {
            Name = profile.Name,
            Fraction = content.Battle.Types.Fractions[profile.Fraction],
            Country = content.Profile.Countries.FirstOrDefault(country => country.Id == account.Country, content.Profile.Countries[0]),
            Level = content.Profile.Levels.Last(level => level.Xp <= profile.Experience),
            Rank = content.Profile.RankOf(profile),
            Experience = profile.Experience,
            Stars = profile.Stars,
            Credits = profile.Credits,
            Gold = account.Gold,
            Tokens = profile.Tokens,
            Boosts = boosts,
            Avatar = PublicProfiles.AvatarOf(profile.Fraction),
        });
    }
}
