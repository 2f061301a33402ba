/*
 * Delivers the user's state and settings in one server message: account id, gold, profiles,
 * mission results and a configuration object for areas such as clans, billing, ratings and
 * upgrades. It holds data without checking or deriving anything, so whoever fills it must keep
 * related values consistent. Class-typed members have no initializers and stay null until
 * assigned. Some values also travel in smaller messages, such as SetAccountGold and
 * PremiumConfigurationUpdate.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UserConfiguration : OutgoingMessage
{
    public override int Type => 18;

    public int AccountId { get; set; }
    public string AdvCampaign { get; set; }
    public string AdvChannel { get; set; }
    public bool AvailableMarketStore { get; set; }
    public BattleNetworkConfiguration BattleNetworkConfiguration { get; set; }
    public BillingConfiguration BillingConfiguration { get; set; }
    /// <summary>
    /// The name change rules travel as separate limits next to MayChangeName; this class does not
    /// work out one from the others.
    /// </summary>
    public int ChangeNameCost { get; set; }
    public int ChangeNameFreeLevelMax { get; set; }
    public ProfileRank ChangeNameFreeRankMax { get; set; }
    public ProfileRank ChangeNameRankMin { get; set; }
    public ClanConfiguration ClanConfiguration { get; set; }
    public CompanyLinks CompanyLinks { get; set; }
    public Profile CurrentProfile { get; set; }
    public DailyConfiguration DailyConfiguration { get; set; }
    public int DaysAfterRegistration { get; set; }
    public EventUserConfiguration EventUserConfiguration { get; set; }
    public List<string> ExcludedPlugins { get; set; }
    public int Gold { get; set; }
    public VyrLocale Locale { get; set; }
    public LotteryConfiguration LotteryConfiguration { get; set; }
    public bool MayChangeName { get; set; }
    public int MinLogicVersion { get; set; }
    public List<MissionResult> MissionResults { get; set; }
    public PremiumConfiguration PremiumConfiguration { get; set; }
    public PushParameters PushParameters { get; set; }
    public bool PveDifficultyChoiceAvailable { get; set; }
    public int PvpAfterMissionId { get; set; }
    public RatingConfiguration RatingConfiguration { get; set; }
    public int RatingLevelMin { get; set; }
    public int RatingPageSize { get; set; }
    public OrderedDictionary<int, int> Ratings { get; set; }
    public RecruitingConfiguration RecruitingConfiguration { get; set; }
    public SaleUserConfiguration SaleConfiguration { get; set; }
    /// <summary>
    /// A plain bool here, though a message class in this namespace has the same name.
    /// </summary>
    public bool SecondUpgradeAvailability { get; set; }
    /// <summary>
    /// A PublicProfile, whereas CurrentProfile is a full Profile.
    /// </summary>
    public PublicProfile Secondary { get; set; }
    public bool SendAnalyticsEvent { get; set; }
    public SkillPointsConfiguration SkillPointsConfiguration { get; set; }
    public SkirmishUserConfiguration SkirmishUserConfiguration { get; set; }
    public bool TapjoyButtonShow { get; set; }
    public bool TapjoyUserIdSet { get; set; }
    public bool Tester { get; set; }
    public TourUserConfiguration TourUserConfiguration { get; set; }
    public UpgradeConfiguration UpgradeConfiguration { get; set; }
    public WorldWarConfiguration WorldWarConfiguration { get; set; }
}
