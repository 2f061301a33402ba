/*
 * Gathers the account, profile and feature settings a client works with into one outgoing message.
 * Simple flags and numbers sit beside nested configuration objects, one for each area such as
 * clans, battles, sales or dailies. The Text attributes shape how fields appear in text and leave
 * the data itself alone.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UserConfiguration : OutgoingMessage
{
    public override int Type => MessageTypes.USER_CONFIGURATION;

    public int Gold { get; set; }
    public int MinLogicVersion { get; set; }
    public int AccountId { get; set; }
    /// <summary>
    /// Appears in text as isTester, so a search of text output for the property name will miss it.
    /// </summary>
    [Text(Label = "isTester")] public bool Tester { get; set; }
    /// <summary>
    /// The player's profile comes as a full Profile, while Secondary is the narrower PublicProfile
    /// type.
    /// </summary>
    public Profile CurrentProfile { get; set; }
    public PublicProfile Secondary { get; set; }
    /// <summary>
    /// Marked to appear in text as a size, which keeps a long list short.
    /// </summary>
    [Text(TextKind.Size)] public List<MissionResult> MissionResults { get; set; }
    public bool PveDifficultyChoiceAvailable { get; set; }
    public VyrLocale Locale { get; set; }
    /// <summary>
    /// ChangeNameAnswer carries a flag of the same name, so this value can be refreshed after a
    /// name change.
    /// </summary>
    public bool MayChangeName { get; set; }
    public bool AvailableMarketStore { get; set; }
    public OrderedDictionary<int, int> Ratings { get; set; }
    public List<string> ExcludedPlugins { get; set; }
    public BattleNetworkConfiguration BattleNetworkConfiguration { get; set; }
    public ClanConfiguration ClanConfiguration { get; set; }
    public WorldWarConfiguration WorldWarConfiguration { get; set; }
    public TourUserConfiguration TourUserConfiguration { get; set; }
    public SkillPointsConfiguration SkillPointsConfiguration { get; set; }
    public SkirmishUserConfiguration SkirmishUserConfiguration { get; set; }
    public EventUserConfiguration EventUserConfiguration { get; set; }
    public RatingConfiguration RatingConfiguration { get; set; }
    /// <summary>
    /// The property drops the User that its type name has, unlike the tour, skirmish and event
    /// ones.
    /// </summary>
    public SaleUserConfiguration SaleConfiguration { get; set; }
    public BillingConfiguration BillingConfiguration { get; set; }
    public PremiumConfiguration PremiumConfiguration { get; set; }
    public LotteryConfiguration LotteryConfiguration { get; set; }
    public DailyConfiguration DailyConfiguration { get; set; }
    public RecruitingConfiguration RecruitingConfiguration { get; set; }
    public CompanyLinks CompanyLinks { get; set; }
    public PushParameters PushParameters { get; set; }
    public bool TapjoyButtonShow { get; set; }
    public bool TapjoyUserIdSet { get; set; }
    public bool SecondUpgradeAvailability { get; set; }
    public bool SendAnalyticsEvent { get; set; }
    public int DaysAfterRegistration { get; set; }
    public int PvpAfterMissionId { get; set; }
    [Text(TextKind.Bare)] public string AdvChannel { get; set; }
    [Text(TextKind.Bare)] public string AdvCampaign { get; set; }
    /// <summary>
    /// The name-change limits, cost, rating settings and upgrade configuration from here on are
    /// sent but marked hidden in text.
    /// </summary>
    [Text(TextKind.Hidden)] public int ChangeNameFreeLevelMax { get; set; }
    [Text(TextKind.Hidden)] public ProfileRank ChangeNameFreeRankMax { get; set; }
    [Text(TextKind.Hidden)] public ProfileRank ChangeNameRankMin { get; set; }
    [Text(TextKind.Hidden)] public int ChangeNameCost { get; set; }
    [Text(TextKind.Hidden)] public int RatingLevelMin { get; set; }
    [Text(TextKind.Hidden)] public int RatingPageSize { get; set; }
    [Text(TextKind.Hidden)] public UpgradeConfiguration UpgradeConfiguration { get; set; }
}
