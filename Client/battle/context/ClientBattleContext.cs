namespace com.stonecrow.vyr.scenes.battle;

/// <summary>
/// The battle that is being prepared, fought or watched. It belongs to the main thread; the logic thread reads only what is set
/// before it starts, and the volatile fields. What isn't marked as nullable is there whenever the battle scene has loaded.
/// </summary>
public static partial class ClientBattleContext
{
    private static volatile bool m_isBattleFinished, m_isBattleForciblyFinished;
    private static int m_nextRequestId;

    // Which battle it is. The restart of a replay keeps all this.

    public static BattleStartMode StartMode { get; internal set; }

    public static int BattleId { get; set; } = -1;

    /// <summary>Null for a battle scene that was opened directly.</summary>
    public static ClientBattleDescription? Description { get; internal set; }

    public static string? SessionId { get; set; }

    public static string? BattleSessionId { get; set; }

    public static PlayerIdentifier? Identifier { get; set; }

    /// <summary>The identifier in the battle before.</summary>
    public static PlayerIdentifier? TempIdentifier { get; private set; }

    public static bool IsFirstMission { get; private set; }

    /// <summary>The battle was entered from the logon, without the main scene.</summary>
    public static bool IsBypassingMainServer { get; private set; }

    public static bool IsFastResumptionEnabled { get; set; }

    public static bool IsResumptionFromSnapshot { get; set; }

    /// <summary>The server's time of the start; 0 until the battle has had one.</summary>
    public static long ResumptionStartTime { get; set; }

    /// <summary>Where the battle stood when this client came back to it; -1 when it is entered at its start.</summary>
    public static int ResumptionTick { get; set; } = -1;

    public static bool IsLogoutToLogonScene { get; set; }

    public static int AttemptsCount { get; set; }

    /// <summary>How often the replay was restarted.</summary>
    public static int ReplayIndex { get; private set; }

    public static ClientByteBuffer? ReplayBuffer { get; private set; }

    public static InitializationBattleMapInfo BattleMapInfo { get; set; } = null!;

    public static ClientBattleStatistics Statistics { get; private set; } = null!;

    /// <summary>The client has logged in to the battle.</summary>
    public static bool IsPassedPointOfNoReturn { get; private set; }

    /// <summary>The stamp of the last change to a view object or a registry.</summary>
    public static int Version { get; private set; }

    // What outlives the battle.

    public static bool IsBattleReproduction { get; set; }

    public static AICommandLoggerType LoggerType { get; set; }

    /// <summary>The replay was started from the developers' bench.</summary>
    public static bool IsEditorReplay { get; set; }

    /// <summary>The bench runs the logic without a view.</summary>
    public static bool IsShieldViewer { get; set; }

    /// <summary>The mission's objectives stand in a fixed panel.</summary>
    public static bool IsBattleTask { get; set; }

    public static bool ExcludeAircraftsFromDoubleTapSelection { get; set; }

    public static bool BuildingAutoPlacementOn { get; set; }

    public static bool UnitInfoToggle { get; set; }

    public static bool UnitHealthChanged { get; set; }

    public static BattleNetworkConfiguration NetworkConfiguration { get; set => field = TuneNetworkConfiguration(value); } = TuneNetworkConfiguration(new());

    // The services of the battle scene.

    public static BattleScreen Screen { get; set; } = null!;

    public static LogicManager LogicManager { get; set; } = null!;

    public static ClientBattleNetworkConnector NetworkConnector { get; set; } = null!;

    public static GameObjectPoolController PoolController { get; set; } = null!;

    public static ParticleManager ParticleManager { get; set; } = null!;

    public static ClientBattlePools Pools { get; set; } = null!;

    /// <summary>Only in battles with a server.</summary>
    public static PerformanceProfiler? PerformanceProfiler { get; set; }

    public static GUIBattleTutorialController TutorialController { get; set; } = null!;

    public static BattleGestureManager ActiveGestureManager { get; set; } = null!;

    public static GestureHandlers GestureHandlers { get; set; } = null!;

    public static IBattleResourcesLoader BattleResourcesLoader { get; set; } = null!;

    public static BattlePrefabLoaderContext PrefabLoaderContext { get; private set; } = null!;

    public static Dictionary<Material, Material> ReplaceMaterialsNeutralBuilding { get; } = [];

    /// <summary>Effects end without fading while a replay restarts.</summary>
    public static bool IsFlashFastDestroy { get; private set; }

    // One run of the battle.

    public static bool IsInitialized { get; private set; }

    public static BattleState BattleState { get; set; }

    public static NetworkAddress? ServerAddress { get; set; }

    /// <summary>The connection to the battle's server; null in a battle without one.</summary>
    public static Network? Network { get; internal set; }

    public static ILoadingWindowProgressCalculator ProgressCalculator { get; set; } = null!;

    /// <summary>Handed from the loading scene to the battle scene, which takes it.</summary>
    public static InitializationBattleInfo? BattleInfo { get; set; }

    public static LogicThread LogicExecutor { get; private set; } = null!;

    /// <summary>The model. It belongs to the logic thread and is ahead of what is shown.</summary>
    public static Battle Battle { get; private set; } = null!;

    public static EmptyCommandAdd CommandAdd { get; private set; } = null!;

    public static ClientBattleLogicCommandContext LogicCommandContext { get; private set; } = null!;

    public static ClientBattleAICommandContext AICommandContext { get; private set; } = null!;

    public static ClientBattleMap Map { get; private set; } = null!;

    public static Dictionary<int, ClientBattleAlliance> Alliances { get; private set; } = null!;

    public static Dictionary<int, ClientBattleSide> Sides { get; private set; } = null!;

    public static UnitSelection Selection { get; private set; } = null!;

    /// <summary>Units and buildings together.</summary>
    public static EntityDictionary<IEntityLivingWeaponOwner> Dynamics { get; private set; } = null!;

    public static EntityDictionary<ClientUnit> Units { get; private set; } = null!;

    public static EntityDictionary<ClientBuilding> Buildings { get; private set; } = null!;

    public static EntityDictionary<ClientBullet> Bullets { get; private set; } = null!;

    public static EntityDictionary<ClientMine> Mines { get; private set; } = null!;

    public static EntityDictionary<ClientBonusBox> BonusBoxes { get; private set; } = null!;

    /// <summary>Boxes that were taken and still play their clip.</summary>
    public static EntityDictionary<ClientBonusBox> BonusBoxesCapturing { get; private set; } = null!;

    public static EntityDictionary<ClientFlag> Flags { get; private set; } = null!;

    public static EntityDictionary<ClientCheckPoint> CheckPoints { get; private set; } = null!;

    public static EntityDictionary<ClientCheckPoint> CheckPointsCapturing { get; private set; } = null!;

    public static MarkDictionary EntityMarks { get; private set; } = null!;

    public static MarkDictionary GroundMarks { get; private set; } = null!;

    /// <summary>Bullets that were in the air when a snapshot was taken: they have no view.</summary>
    public static HashSet<int> IgnoreEntityIds { get; private set; } = null!;

    /// <summary>By the number of their order.</summary>
    public static Dictionary<int, NotApprovedBuildingInfo> NotApprovedBuildings { get; private set; } = null!;

    public static Dictionary<ClientBuilding, ClientBuildingGround> BuildingGroundsByBuilding { get; private set; } = null!;

    public static List<SuperWeaponAttackAction> SuperWeaponDeferredActions { get; private set; } = null!;

    /// <summary>Orders to build up to this number were given before the client came.</summary>
    public static int ReproductionRequestId { get; private set; }

    /// <summary>A dialog holds the battle.</summary>
    public static bool IsLogicPausedForGraphic { get; set; }

    /// <summary>The dialog was closed; the logic goes on when the rest of its tick has been shown.</summary>
    public static bool IsNeedSendBattleResume { get; set; }

    public static bool IsNeedResumeLogic { get; set; }

    /// <summary>The engine's time stands still.</summary>
    public static bool IsGraphicPaused { get; set; }

    /// <summary>The server's silence counts from here at the earliest.</summary>
    public static long LastActivityTime { get; set; }

    /// <summary>The model has ended the battle, or the own side's part in it. The view may not be there yet.</summary>
    public static bool IsBattleFinished { get => m_isBattleFinished; set => m_isBattleFinished = value; }

    /// <summary>The player gave up, or the end is on the screen.</summary>
    public static bool IsBattleForciblyFinished { get => m_isBattleForciblyFinished; set => m_isBattleForciblyFinished = value; }

    public static bool IsBattleWon { get; set; }

    public static int BattleFinishTick { get; set; } = -1;

    /// <summary>The battle's end or the own side's loss.</summary>
    public static int BattleSideFinishTick { get; set; } = -1;

    /// <summary>The logic runs on a little after the end, up to here.</summary>
    public static int ActualBattleFinishTick { get; set; } = -1;

    public static ClientBattlePlayersType PlayersType =>
        Description == null || MissionUtils.IsMissionPvE(Description.Mission) ? ClientBattlePlayersType.PvE : ClientBattlePlayersType.PvP;

    /// <summary>Speaks of the mission, while <see cref="BattleStartModeHelper.IsPvE"/> speaks of who runs it.</summary>
    public static bool IsPvE => PlayersType == ClientBattlePlayersType.PvE;

    /// <summary>The tick that is shown.</summary>
    public static int CurrentTick => LogicCommandContext.Graphics.Tick;

    public static bool IsResumption => CurrentTick < ResumptionTick;

    public static BattleAlliance LeftAlliance => Battle.Alliances[0];

    /// <summary>A stamp greater than all before it in this battle.</summary>
    public static int NextVersion
    {
        get
        {
            if (Version switch { int.MaxValue / 4 => "the fourth of", int.MaxValue / 2 => "the half of", int.MaxValue => "the", _ => null } is { } part)
                SCDebug.Error($"ClientBattleContext.Version has exceeded {part} maximum");
            return ++Version;
        }
    }

    public static int GenNextRequestId() => m_nextRequestId++;

    public static void PassPointOfNoReturn() => IsPassedPointOfNoReturn = true;

    public static void SetHalfcontrolledStartMode() => StartMode = BattleStartMode.ServerPvE;

    public static BattleNetworkConfiguration TuneNetworkConfiguration(BattleNetworkConfiguration networkConfiguration)
    {
        if (networkConfiguration.ReceiveMessageTimeout == 0)
            networkConfiguration.ReceiveMessageTimeout = ClientConfiguration.BattleReceiveMessageTimeoutDefault;
        return networkConfiguration;
    }
}
