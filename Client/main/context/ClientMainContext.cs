// Nearly all of this is null before the logon and there afterwards; readers know which side they are on.
#nullable disable

namespace com.stonecrow.vyr.scenes.main;

/// <summary>How the main scene is entered. <see cref="Warm"/> is without a logon: its components then do nothing.</summary>
public enum MainStartMode : byte { Cold, Warm, FromBattle, FromBattleReplay, FromFailedBattle }

/// <summary>What the screens between the battles share. The logon fills it; it outlives battles, but not a new logon. Main thread only.</summary>
public static partial class ClientMainContext
{
    /// <summary>
    /// The value RefusedBattleId starts with, to tell "none" from a battle whose id is 0.
    /// </summary>
    public const int NoBattle = -1;

    /// <summary>
    /// Warm holds until something sets another mode, so a scene started directly counts as one
    /// without a logon. Clear sets Cold instead, and IsWarm is then false.
    /// </summary>
    public static MainStartMode StartMode { get; set; } = MainStartMode.Warm;
    public static bool IsWarm => StartMode == MainStartMode.Warm;
    public static Network Network { get; private set; }
    /// <summary>
    /// Present from the start, so texts can be reached before a session exists. Initialize puts a
    /// new one in its place, and Clear leaves null until the next Initialize.
    /// </summary>
    public static LocalizationMainContext LocalizationContext { get; private set; } = new();
    /// <summary>
    /// Null between scenes, after LeaveScene or Clear. Code that may run then has to test it, as
    /// CommonAnswer.Refuse does before it speaks to the player.
    /// </summary>
    public static MainScreen Screen { get; set; }
    public static ClientMainNetworkConnector NetworkConnector { get; set; }
    public static GUIMainTutorialController TutorialController { get; set; }
    public static NetworkAddress ServerAddress { get; set; }

    /// <summary>
    /// From here down to Missions everything belongs to one session, and Clear resets it property
    /// by property. A property added to this block needs its own line there, or the next logon
    /// would begin with the last one's data.
    /// </summary>
    public static List<Fraction> Fractions { get; set; }
    public static List<UnitType> UnitPrototypes { get; set; }
    public static List<BuildingType> BuildingPrototypes { get; set; }
    public static List<UnitType> OtherFractionUnitPrototypes { get; set; }
    public static List<BuildingType> OtherFractionBuildingPrototypes { get; set; }
    public static List<MineType> MinePrototypes { get; set; }
    public static List<ProfileRank> Ranks { get; set; }
    public static List<SkillPointType> SkillPointTypes { get; set; }
    public static Dictionary<int, List<LotteryItem>> Crates { get; set; }
    public static List<UpgradeUnit> UpgradeUnits { get; set; }
    public static List<UpgradeBuilding> UpgradeBuildings { get; set; }
    public static List<Episode> Episodes { get; set; }
    public static List<MissionResult> PVEMissions { get; set; }
    public static Dictionary<int, Achievement> Achievements { get; set; }
    public static List<Country> Countries { get; set; }
    public static List<LocaleLanguage> ChatLanguages { get; set; }

    public static RatingConfiguration RatingConfiguration { get; set; }
    public static ClanConfiguration ClanConfiguration { get; set; }
    public static WorldWarConfiguration WorldWarConfiguration { get; set; }
    public static CompanyLinks CompanyLinks { get; set; }
    public static LotteryConfiguration LotteryConfiguration { get; set; }
    public static PremiumConfiguration PremiumConfiguration { get; set; }
    public static DailyConfiguration DailyConfiguration { get; set; }
    public static SkillPointsConfiguration SkillPointsConfiguration { get; set; }
    public static SkirmishUserConfiguration SkirmishUserConfiguration { get; set; }
    public static EventUserConfiguration EventUserConfiguration { get; set; }
    public static UpgradeConfiguration UpgradeConfiguration { get; set; }
    public static PushParameters PushParameters { get; set; }
    public static SaleUserConfiguration SaleConfiguration { get; set; }
    public static TourUserConfiguration TournamentConfiguration { get; set; }
    public static ProfileRank RankChangeNameFreeMax { get; set; }
    public static ProfileRank RankChangeNameMin { get; set; }

    public static DateTime LastTrainingBattleCancel { get; set; }
    public static DateTime NextSalaryDate { get; set; }
    public static DateTime NextPackRewardDate { get; set; }

    /// <summary>By the type of the goods.</summary>
    public static Dictionary<int, List<Goods>> Goods { get; private set; }

    public static List<MissionDescription> Missions
    {
        get;
        // Setting the list also derives PvpWWMissions from it. That is a snapshot: a mission added
        // to this list afterwards does not appear there until the property is set again.
        set
        {
            field = value;
            // A null leaves the derived list alone, which is how PvpWWMissions survives the null
            // that Clear assigns.
            if (value != null)
                PvpWWMissions = value.FindAll(IsWorldWarMission);
        }
    }

    // From here on everything outlives a new logon.
    public static List<MissionDescription> PvpWWMissions { get; set; }
    public static List<UpgradeLevel> UpgradeLevels { get; set; }
    /// <summary>
    /// Clear does not touch it, but Initialize replaces it with an empty map, so it has to be
    /// filled again for each session. It is null until the first Initialize.
    /// </summary>
    public static Dictionary<int, UpgradeLevel> AllUpgrades { get; set; }
    public static bool PVEDifficulityEnabled { get; set; }
    public static bool TapjoyButtonShow { get; set; }
    public static bool AvailableMarket { get; set; }
    public static bool SecondUpgradeAvailability { get; set; }
    public static int ChangeNameLevelFreeMax { get; set; }
    public static int ChangeNameCost { get; set; }
    public static bool IsSceneAtLeastOnceLoaded { get; set; }
    public static int RefusedBattleId { get; set; } = NoBattle;

    /// <summary>The last run ended badly, so the graphics were turned down; the player is yet to be told.</summary>
    public static bool IsQualityReset { get; set; }

    /// <summary>Takes over the connection of a new session.</summary>
    public static void Initialize(Network network)
    {
        // An earlier connection is not closed here; that is the work of Clear, which has to run
        // before its reference is overwritten.
        Network = network;
        LocalizationContext = new LocalizationMainContext();
        AllUpgrades = [];
        // The player's controls are read from the stored preferences again with each new session,
        // over whatever the properties held.
        LoadControlSettings();
    }

    /// <summary>Forgets the scene, and keeps the session.</summary>
    public static void LeaveScene()
    {
        Screen = null;
        NetworkConnector = null;
        TutorialController = null;
        // The connection stays open for the next scene and only its dispatcher is cleared. A scene
        // entered without a logon may have no connection, and then this step is skipped.
        Network?.MessageDispatcher.Clear();
    }

    /// <summary>Closes the connection and forgets the session.</summary>
    public static void Clear()
    {
        StartMode = MainStartMode.Cold;
        // Disposed while the reference is still there; after the next line nothing here could
        // reach it. The null check lets Clear run twice, or before any logon.
        Network?.Dispose();
        Network = null;
        LocalizationContext = null;
        Goods = null;
        Missions = null;
        UnansweredNotification.Forget();
        // Dates cannot be null, so they go back to the value they have before the first logon,
        // which compares as earlier than any real date.
        LastTrainingBattleCancel = NextSalaryDate = NextPackRewardDate = DateTime.MinValue;
        Screen = null;
        NetworkConnector = null;
        TutorialController = null;
        ServerAddress = null;
        Fractions = null;
        UnitPrototypes = null;
        BuildingPrototypes = null;
        OtherFractionUnitPrototypes = null;
        OtherFractionBuildingPrototypes = null;
        MinePrototypes = null;
        Ranks = null;
        SkillPointTypes = null;
        Crates = null;
        UpgradeUnits = null;
        UpgradeBuildings = null;
        Episodes = null;
        PVEMissions = null;
        Achievements = null;
        Countries = null;
        ChatLanguages = null;
        RatingConfiguration = null;
        ClanConfiguration = null;
        WorldWarConfiguration = null;
        CompanyLinks = null;
        LotteryConfiguration = null;
        PremiumConfiguration = null;
        DailyConfiguration = null;
        SkillPointsConfiguration = null;
        SkirmishUserConfiguration = null;
        EventUserConfiguration = null;
        UpgradeConfiguration = null;
        PushParameters = null;
        SaleConfiguration = null;
        TournamentConfiguration = null;
        RankChangeNameFreeMax = null;
        RankChangeNameMin = null;
    }

    public static void SetGoods(List<Goods> goods)
    {
        // Begins a new map and drops the old one without emptying it, so whoever still holds the
        // old one sees no change. AddGoods, by contrast, extends the present map.
        Goods = [];
        AddGoods(goods);
    }

    public static void AddGoods(List<Goods> goods)
    {
        // SetGoods must have run first: the map is null before it and again after Clear.
        SCDebug.AssertIsNotNull(Goods);
        foreach (var item in goods)
        {
            // Makes the list for the first item of a type and does nothing for later ones, so the
            // lookup below cannot fail. Types 3, 5, 3 end as two items under 3 and one under 5.
            // Items are not compared, so goods passed twice are listed twice.
            Goods.TryAdd(item.Type, []);
            Goods[item.Type].Add(item);
        }
    }

    /// <summary>
    /// Null means either an unknown id or that no session has been initialized yet; callers cannot
    /// tell the two apart.
    /// </summary>
    public static UpgradeLevel GetUpgradeLevel(int id) => AllUpgrades?.GetValueOrDefault(id);

    /// <summary>The sprite with the kind of battle for the loading window; null for the campaign.</summary>
    public static string GetBattleSprite(int battleType, MissionDescription mission) => battleType switch
    {
        BattleTypes.SKIRMISH => "title_02",
        BattleTypes.ROOM => "title_03",
        BattleTypes.RANKING or BattleTypes.RANKING_PVE2 => "title_04",
        BattleTypes.MATCHING_PVE2 => "title_08",
        BattleTypes.MATCHING or BattleTypes.MATCHING_CHAOS or >= BattleTypes.MATCHING_DEFENCE and <= 20 => battleType.ToString(),
        _ when MissionUtils.IsMissionPvE(mission) => null,
        _ => (mission.Credits3, mission.Credits1) switch
        {
            (0, 2) => "title_05",
            (0, 1) => "title_06",
            (2, _) => "title_07",
            _ => "title_01",
        },
    };

    /// <summary>
    /// Either of the two types will do, but one player and a Credits3 of 0 are required for both; a
    /// null mission gives false. GetBattleSprite reads the same Credits3: where its earlier cases
    /// do not apply, a mission accepted here gets title_05 for a Credits1 of 2, title_06 for 1 and
    /// title_01 for other values.
    /// </summary>
    private static bool IsWorldWarMission(MissionDescription mission) =>
        mission is { Type: MissionDescription.TYPE_PVP or MissionDescription.CLAN_COMPETITION_1v1, Players: 1, Credits3: 0 };
}
