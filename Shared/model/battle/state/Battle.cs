/*
 * Holds the data that the rules in BattleAct and the other act classes read and change; there is
 * hardly any logic here. Most properties are the saved state, those marked SerializationIgnore are
 * left out of it and come from the host or are set up again at a start or restore. After
 * preparation, BattleAct.process moves the state on tick by tick, and CommandAdd carries the news
 * to the view. Since clients must reach equal results, a change to shared state has to come from
 * the tick or from an order.
 */
using com.stonecrow.vyr.entities.battle.descriptions;
using com.stonecrow.common;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>The whole state of one battle. Set what the host provides, then call <see cref="init"/> or <see cref="initSnapshot"/> once.</summary>
public sealed partial class Battle : Entity
{
    public override int EntityType => 77;

    public sbyte AchievementsWriting { get; set; }
    public int ActRadiusMax { get; set; }
    public int ActRadiusMin { get; set; }
    /// <summary>
    /// The fallback of getEntity and getEntityOrNull when the side's own map lacks a type. Its keys
    /// are absolute type ids, without the offset for the side.
    /// </summary>
    public OrderedDictionary<int, UnitType> AllUnitType { get; set; }
    public BattleAlliance[] Alliances { get; set; }
    public bool AlwaysDefend { get; set; }
    public bool AttackCoeffCalculating { get; set; }
    public int BaseDistance { get; set; }
    public int BattleType { get; set; }
    public BoostBlinkInfo Blink { get; set; }
    public BoostBonusInfo BoostBonus { get; set; }
    public int BoostPveMultiplier { get; set; }
    public sbyte BoostStep { get; set; }
    public int[] BoostStepTime { get; set; } = [0];
    public OrderedDictionary<int, BoostType> BoostTypes { get; set; }
    public int BotCrc { get; set; }
    public OrderedDictionary<GAICommandRoute, List<Unit>> Caravans { get; set; }
    /// <summary>
    /// Without this, preProcess does not call calcBoostStep at all, and openBattle sends no first
    /// step.
    /// </summary>
    public bool ChangeStep { get; set; }
    public bool Cheated { get; set; }
    public List<CheckPoint> CheckPoints { get; set; }
    public List<BonusChest> Chests { get; set; }
    /// <summary>
    /// Distance in ticks between digests. With 50 they are made at ticks 50, 100, 150 and so on,
    /// but not at tick 0.
    /// </summary>
    public int CrcCalcInterval { get; set; } = 50;
    public int CrcCheatSide { get; set; }
    public int CrcCheatTick { get; set; }
    public CRCInfo CrcLast { get; set; }
    public int CrcPos { get; set; }
    public int[] CrcTable { get; set; }
    public CRCInfo[] Crcs { get; set; }
    public int CrosscellPercentage { get; set; }
    public sbyte Difficulty { get; set; }
    /// <summary>
    /// Length limit in minutes; below 1 the battle has no end by time in checkTimeLimits.
    /// </summary>
    public int DurationMax { get; set; }
    /// <summary>
    /// Minutes before the end at which to warn, or null for no warnings. With DurationMax 10, an
    /// entry of 3 falls on tick (10 - 3) * 600 = 4200.
    /// </summary>
    public int[] DurationWarn { get; set; }
    public OrderedDictionary<int, Dynamic> Dynamics { get; set; }
    public OrderedDictionary<int, int> ErrorsBySide { get; set; }
    /// <summary>
    /// Must not be null while the battle runs, as process reads its Count in each tick.
    /// </summary>
    public List<Evacuation> EvacList { get; set; }
    public sbyte FeaturesFlag { get; set; } = 7;
    public bool FeaturesForHQ5Balance { get; set; }
    public bool FeaturesForVersion50 { get; set; }
    public List<Flag> Flags { get; set; }
    public int[][] Fog { get; set; }
    public bool FogGenerating { get; set; }
    public sbyte[][] FogLines { get; set; }
    public List<FogOpener> FogOpeners { get; set; }
    public GAI Gai { get; set; }
    public GatherArea GatherArea { get; set; }
    /// <summary>
    /// The number of finished ticks, at 600 a minute. process raises it after its last stage, so
    /// the stages of one tick see the same value.
    /// </summary>
    public int GlobalTick { get; set; }
    public int[] GotoSequence { get; set; }
    public sbyte GotoSequenceCount { get; set; }
    public Coordinate GroundMark { get; set; }
    public int IdleFrom { get; set; }
    public int IdleTime { get; set; }
    public bool IgnoreAI { get; set; }
    public GAIInfo Info { get; set; }
    /// <summary>
    /// Launches still waiting for their tick; announceLaunches removes the entries that are due. A
    /// restore starts with an empty list.
    /// </summary>
    public List<NuclearLaunchDetection> LaunchesDetectTick { get; set; }
    public BattleMap Map { get; set; }
    public OrderedDictionary<int, GAIMarkupInfo> MarkupInfo { get; set; }
    public int MaxLongitude { get; set; }
    public Mine[][] MineHash { get; set; }
    public int[][] MintData { get; set; }
    public sbyte[][] MiscData { get; set; }
    public int NextDynId { get; set; }
    public int NuclearBonus1 { get; set; }
    public int NuclearBonus2 { get; set; }
    /// <summary>
    /// The side that this view belongs to. Its alliance supplies the fog for a restore, and its
    /// NuclearDetectDelay the time of a launch warning.
    /// </summary>
    public BattleSide OwnSide { get; set; }
    public int PassCoordCurr { get; set; }
    public OrderedDictionary<int, Coordinate> PassCoordSaved { get; set; }
    public sbyte PassCoordState { get; set; }
    public Path Path { get; set; }
    public bool PathSchedErrorWritten { get; set; }
    public int Pos1 { get; set; }
    public int Pos2 { get; set; }
    /// <summary>
    /// Null when there is no flag race. Once its Removed is set, judge no longer updates it.
    /// </summary>
    public ProgressBarFlags ProgressBarFlags { get; set; }
    public OrderedDictionary<Counter, ProgressBar> ProgressBars { get; set; }
    public bool Pve { get; set; }
    public bool PveJustEnded { get; set; }
    public QuestDynamics[] QdList { get; set; }
    public QuestDynamics QuestDynamics { get; set; }
    /// <summary>
    /// preProcess copies this to Verify at tick 0, after scripts and behaviour trees have run, so
    /// drawing a number earlier or later in that tick changes what is compared.
    /// </summary>
    public int RandomPos { get; set; }
    public bool RolloutDialogs { get; set; }
    public BattleRushInfo Rush { get; set; }
    public OrderedDictionary<int, GoodsBattleBoost> Shop { get; set; }
    public Bullet[] Shots { get; set; }
    /// <summary>
    /// Index of the oldest place in the ring Shots; it runs up to but not including ShotsTo and
    /// wraps at the array's length.
    /// </summary>
    public int ShotsFrom { get; set; }
    public int ShotsTo { get; set; }
    public OrderedDictionary<int, BattleSide> Sides { get; set; }
    /// <summary>
    /// Use this for loops that change the battle, since the order of the sides is part of the
    /// result; Sides is for finding one by its id.
    /// </summary>
    public List<BattleSide> SidesOrdered { get; set; }
    public OrderedDictionary<int, OrderedSet<int>> Skins { get; set; } = [];
    public bool SlowSurrender { get; set; }
    public int SlowSurrenderTick { get; set; }
    /// <summary>
    /// Tick of the slow surrender warning, 0 while there is none. From that tick on, the warnings
    /// of DurationWarn are no longer given.
    /// </summary>
    public int SlowSurrenderWarnTick { get; set; }
    public OrderedDictionary<int, SpeedBoostType> Speed_boost { get; set; }
    public bool SyncRepairOpen { get; set; }
    public int SyncTestInterval { get; set; }
    public OrderedDictionary<int, int> TeamMemberRecord { get; set; } = [];
    public int TimeStart { get; set; }
    public BattleTimer Timer { get; set; }
    public int TmpBattleType { get; set; }
    public bool TransformAI { get; set; }
    public int[] Triggers { get; set; }
    public int TutorialGoto { get; set; }
    public int TutorialGotoTimeout { get; set; }
    public int TutorialId { get; set; }
    /// <summary>
    /// Has to be set before tick 0, where it receives the random position; tick 1 then sends it
    /// out.
    /// </summary>
    public BattleVerify Verify { get; set; }
    public int Version { get; set; }
    public bool WarmBattle { get; set; }
    /// <summary>
    /// Stays at the unknown value until a winner is found. judge looks for a winner only while it
    /// is unknown, so setting it ends that search.
    /// </summary>
    public sbyte WinAlliance { get; set; } = WIN_ALLIANCE_UNKNOWN;
    public short WinTick { get; set; }

    // Provided by the host.
    [SerializationIgnore]
    public bool FeaturesForSnapshot { get; set; }

    /// <summary>
    /// Exists from construction, so the rules can report without a null test; a host that replaces
    /// it should do so before init or initSnapshot, which would otherwise report to the old one.
    /// </summary>
    [SerializationIgnore]
    public CommandAdd CommandAdd { get; set; } = new();

    [SerializationIgnore]
    public AbstractLogicLogger Logger { get; set; } = new EmptyLogicLogger();

    /// <summary>
    /// The stages call it at their begin and end without a null test, hence the empty one as
    /// default.
    /// </summary>
    [SerializationIgnore]
    public BattleProfiler Profiler { get; set; } = new EmptyBattleProfiler();

    [SerializationIgnore]
    public sbyte FogReplay { get; set; }

    /// <summary>Where a designer finds the mission's script; null for other battles.</summary>
    [SerializationIgnore]
    public string ScriptFile { get; set; }

    // Made anew at a start and at a restore.
    [SerializationIgnore]
    public bool FeaturesForPathfinding { get; set; }

    [SerializationIgnore]
    public bool FeaturesForWallsAndLongPaths { get; set; }

    [SerializationIgnore]
    public CellScheduleStack CellStack { get; set; }

    public BattleStatistics Points { get; private set; }
    /// <summary>
    /// Sized by the shots in flight when a battle is restored.
    /// </summary>
    public BulletStack BulletStack { get; private set; }
    public BomberRouteCalculator BomberRouteCalculator { get; private set; }
    public sbyte AllianceCount { get; private set; }
}
