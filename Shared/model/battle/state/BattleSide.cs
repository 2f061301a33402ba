/*
 * Keeps the state of one participant: its figures, types, units, buildings and statistics. Most of
 * it is plain data that other classes read and write directly. The calc methods store a value and
 * also send it to the view if the side is the one the view belongs to, so a direct assignment
 * changes the battle without telling the view. Most collections are null until init creates them
 * or loading fills them. Result flags gather in StateFlags, which State reads and extends.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.entities.bt;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>One participant of a battle.</summary>
public sealed partial class BattleSide : Entity
{
    /// <summary>
    /// As the value is 0, a side whose PlayerType was not set counts as a player.
    /// </summary>
    public const sbyte PLAYER_TYPE_ALIVE = 0;
    public const sbyte PLAYER_TYPE_BOT_OPEN = 1;
    public const sbyte PLAYER_TYPE_BOT_HIDDEN = 2;
    public const sbyte ENERGY_CP_COMMON = 0;
    public const sbyte ENERGY_CP_BASE_SPLIT = 1;
    public const sbyte TRAINED_COUNT = 8;
    public const int REDEPLOY_PERIOD = 3000;
    public const int REDEPLOY_MAX = 20;
    /// <summary>
    /// Number of slots in Units, and so the most units that a side can hold at once.
    /// </summary>
    public const short UNIT_MAX = 200;
    /// <summary>
    /// Number of slots in Buildings. Walls are kept in a list of their own and do not use them up.
    /// </summary>
    public const short BU_MAX = 100;
    public const int INCOME_INTERVAL = 600;

    public override int EntityType => 81;

    public BattleAchievements Achievements { get; set; }
    public bool Active { get; set; }
    public short[] AirportSlotRot { get; set; }
    public int[] AirportSlotX { get; set; }
    public int[] AirportSlotY { get; set; }
    public sbyte Alive { get; set; }
    public sbyte AliveBu { get; set; }
    /// <summary>
    /// Index into battle.Alliances, and also into the Visible and UpgFogged values of buildings.
    /// </summary>
    public sbyte Alliance { get; set; }
    public sbyte AutoSiege { get; set; }
    public List<Building> Barracks { get; set; }
    public int BattleFinishTick { get; set; }
    public BehaviorTree Behavior { get; set; }
    public sbyte BlindEffect { get; set; }
    public short BlindTime { get; set; }
    public int BlinkBoostTick { get; set; }
    public sbyte BomberMult { get; set; }
    public sbyte BomberStraight { get; set; }
    public int BonusChestGold { get; set; }
    public List<BonusChest> BonusChestPicked { get; set; }
    /// <summary>
    /// Null if no boost was applied. An object may outlast its boost, so compare its Tick with the
    /// current tick.
    /// </summary>
    public BoostActive BoostActive { get; set; }
    public int BoostAntiaviaInc { get; set; }
    public int BoostAviaDecr { get; set; }
    public int BoostBonusPerc { get; set; }
    public OrderedDictionary<int, Boost> Boosts { get; set; }
    public OrderedDictionary<int, Boost> BoostsFree { get; set; }
    public List<BoostType> BoostsPreferred { get; set; }
    public List<GoodsBattleBoost> BoostsPurchased { get; set; }
    public List<Boost> BoostsSpent { get; set; }
    /// <summary>
    /// Its length is the highest building level Kind plus one, so a Kind can serve directly as the
    /// index.
    /// </summary>
    public short[] BuContrib { get; set; }
    public int BuCount { get; set; }
    /// <summary>
    /// Must be filled before init, which walks through the levels of these types even without
    /// fullInit.
    /// </summary>
    public OrderedDictionary<int, BuildingType> BuTypes { get; set; }
    public List<Building> BuildingConnectors { get; set; }
    /// <summary>
    /// Slots, not a dense list: test for null and for Life above zero before using an entry.
    /// </summary>
    public Building[] Buildings { get; set; }
    public List<BoostCarried> CarriedBoosts { get; set; }
    public bool[][] CellConnects { get; set; }
    public List<Coordinate> CellConnectsList { get; set; }
    public OrderedSet<int> ChatMessageCloseIds { get; set; }
    public List<CheckPoint> CheckPointsPicked { get; set; }
    public sbyte ChestRadius { get; set; }
    public int CommandsSent { get; set; }
    public sbyte ConstrAcc { get; set; }
    public int ConstrFlagBonus { get; set; }
    /// <summary>
    /// In cells until init has run, then in hundredths of a cell with a whole cell added.
    /// </summary>
    public int ConstrRadius { get; set; }
    public OrderedDictionary<int, ConstructionSchedule> ConstructionSchedules { get; set; }
    public List<Building> Constryards { get; set; }
    public short ContainerCaptureTime { get; set; }
    /// <summary>
    /// Copy that init takes of ContainerCaptureTime, so that the value from the start stays known.
    /// </summary>
    public short ContainerCaptureTimeInit { get; set; }
    public Counter Counter { get; set; }
    public OrderedDictionary<int, Counter> Counters { get; set; }
    public int Cp { get; set; }
    public int[] CpBase { get; set; }
    public int CpFlagBonus { get; set; }
    public int DamageBuildingScore { get; set; }
    public int Deploy { get; set; }
    public int DeployActiveTime { get; set; }
    /// <summary>
    /// Used in place of the level time when a building is put up by deployment.
    /// </summary>
    public int DeployConstrTime { get; set; }
    public int DeployPoints { get; set; }
    public short DeployRes { get; set; }
    /// <summary>
    /// First tick on which the deploy mode is over: it is sent to the view only while this is
    /// greater than the current tick.
    /// </summary>
    public int DeployUntilTick { get; set; }
    public int DestoryTeammateBuildings { get; set; }
    public sbyte Difficulty { get; set; }
    public Dummy EmptyDummy { get; set; }
    public int EnergyDemand { get; set; }
    public int[] EnergyDemandBase { get; set; }
    public int EnergySupply { get; set; }
    public int[] EnergySupplyBase { get; set; }
    public int EnergySupplyBonus { get; set; }
    public bool Fail { get; set; }
    public int FighterBoomDist { get; set; }
    public sbyte FighterEnergy { get; set; }
    public sbyte FighterStraight { get; set; }
    public short FlagAttackBonus { get; set; }
    public short FlagAttackRadius { get; set; }
    public bool Flee { get; set; }
    public sbyte FlightAccelerateLen { get; set; }
    public short ForestFireDistDrop { get; set; }
    public sbyte ForestSightDrop { get; set; }
    public sbyte ForestSpeedDecr { get; set; }
    public Fraction Fract { get; set; }
    public bool[][] FreeCells { get; set; }
    public List<Coordinate> FreeCellsList { get; set; }
    /// <summary>
    /// Marks that initSnapshot sends again, so a mark has to stay in this list for as long as it
    /// should survive a reload.
    /// </summary>
    public List<GAICommandMarkGround> GaiCommandMarkGroundsForSnapshot { get; set; }
    /// <summary>
    /// Its Hidden value decides whether a restored view gets the timer. initSnapshot reads it
    /// without a null check.
    /// </summary>
    public GAICommandTimer GaiCommandTimerForSnapShot { get; set; }
    public GAICommandBuildingHideFromList GaiHideBuildings { get; set; }
    public GAICommandUnitHideFromList GaiHideUnits { get; set; }
    public int GaiInterval { get; set; }
    public GAICommandBuildingShowFromList GaiShowBuildings { get; set; }
    public GAICommandUnitShowFromList GaiShowUnits { get; set; }
    public int GiveResourceTimes { get; set; }
    public int Gold { get; set; }
    /// <summary>
    /// Set while gold has changed since the last periodic report. BattleAct.sideIncome clears it
    /// after sending; calcGold leaves it alone.
    /// </summary>
    public bool GoldChanged { get; set; }
    /// <summary>
    /// In cells until init has run, then in hundredths of a cell with half a cell added.
    /// </summary>
    public int HQRadius { get; set; }
    public sbyte HQUnitsBase { get; set; }
    public sbyte HQUnitsInc { get; set; }
    public int HQUnitsTotal { get; set; }
    public OrderedDictionary<int, int> HeavyVehiclesTrained { get; set; }
    public Coordinate HqCoord { get; set; }
    public List<Coordinate> HqCoords { get; set; }
    public Building HqDestroyed { get; set; }
    public List<Building> Hqs { get; set; }
    public int IdleFrom { get; set; }
    public int IdleTime { get; set; }
    public List<Building> ImplosionReady { get; set; }
    public List<ImplosionSet> ImplosionSets { get; set; }
    public int Income { get; set; }
    public int IncomeBoost { get; set; }
    public int IncomeFlagBonus { get; set; }
    public int IncomeHqBase { get; set; }
    public int IncomeHqInc { get; set; }
    public int IncomeNextMillitick { get; set; }
    public int IncomeNextTick { get; set; }
    /// <summary>
    /// BattleAct.sideIncome processes the gold of a side only while this is above zero; init sets
    /// it to 0.
    /// </summary>
    public int IncomeRate { get; set; }
    public int IncomeScBase { get; set; }
    public sbyte IncomeScDecr { get; set; }
    public int IncomeUpkeeped { get; set; }
    public bool Joined { get; set; }
    /// <summary>
    /// Steps at the beginning and at the end of a jump that are not flight. restoreUnit subtracts
    /// it twice from the jump length.
    /// </summary>
    public sbyte JumpDelay { get; set; }
    public sbyte JumpVelocity { get; set; }
    public int KillBonus { get; set; }
    public int KillUnitScore { get; set; }
    public List<Building> Launches { get; set; }
    public sbyte LoserAttackBonus { get; set; }
    public int LostTick { get; set; }
    public int MasterBuildingDestoryTick { get; set; }
    public List<MineLayingSet> MineLayingSets { get; set; }
    public OrderedDictionary<int, MineType> MineTypes { get; set; }
    /// <summary>
    /// Silos whose missile is ready. initSnapshot reports each entry without looking at its life,
    /// so the list must be kept up to date.
    /// </summary>
    public List<Building> Missiles { get; set; }
    public int MmrBefore { get; set; }
    public short NuclearDetectDelay { get; set; }
    public short NuclearFlightTime { get; set; }
    public List<BattleObjective> Objectives { get; set; }
    public sbyte ObjectivesCount { get; set; }
    public sbyte ObjectivesCountIdeal { get; set; }
    public List<BattleObjective> ObjectivesIdeal { get; set; }
    public string OpenId { get; set; }
    public sbyte PlayerType { get; set; }
    /// <summary>
    /// Starts at -1, which keeps a side without points apart from one with 0.
    /// </summary>
    public int Points { get; set; }
    public int ProfileId { get; set; }
    public sbyte PsionicAttackEnergy { get; set; }
    public bool PushHung { get; set; }
    public bool PushWarning { get; set; }
    public List<Quest> Quests { get; set; }
    /// <summary>
    /// Derived from the boost types of the battle and built again by tuning and initSnapshot, so
    /// values put here by hand do not last.
    /// </summary>
    public List<RedeployBoostAmount> RedeployBoostAmounts { get; set; }
    /// <summary>
    /// The object exists after init, but its RedeploySupply may be null, and then nothing about it
    /// is sent.
    /// </summary>
    public RedeployInfo RedeployInfo { get; set; }
    public int RegenerationDelay { get; set; }
    public bool RemovedLastBuilding { get; set; }
    public short RepairAcc { get; set; }
    public short RepairDelay { get; set; }
    public int RepairHpPerTick { get; set; }
    public sbyte RocketLife { get; set; }
    public short ShieldFogActEnergy { get; set; }
    public int ShieldFogBonus { get; set; }
    public int ShieldFogRadius { get; set; }
    public int SideId { get; set; }
    public int SiegeHp { get; set; }
    public sbyte SkillAirAttack { get; set; }
    public sbyte SkillBuildings { get; set; }
    public sbyte SkillCP { get; set; }
    public sbyte SkillConstr { get; set; }
    public sbyte SkillInfAttack { get; set; }
    public sbyte SkillResIncome { get; set; }
    public sbyte SkillResInit { get; set; }
    public sbyte SkillVehAttack { get; set; }
    public sbyte SkillWaterAttack { get; set; }
    public OrderedDictionary<int, SpeedBoostType> SpeedBoostTypes { get; set; }
    public int StatAttackBldLost { get; set; }
    public int StatAttackScoreDivider { get; set; }
    public int StatAttackScoreSum { get; set; }
    public int[] StatBaseDistance { get; set; }
    public int StatBaseX { get; set; }
    public int StatBaseY { get; set; }
    public int StatBuildingsConstr { get; set; }
    public int StatBuildingsErased { get; set; }
    public int StatBuildingsLost { get; set; }
    public int StatPointsGain { get; set; }
    public int StatPointsLost { get; set; }
    public int StatUnitsKilled { get; set; }
    public int StatUnitsLost { get; set; }
    public int StatUnitsTrained { get; set; }
    public int Strategy { get; set; }
    /// <summary>
    /// Created along with the side, so it is there before init runs.
    /// </summary>
    public StrategyInfo StrategyInfo { get; set; } = new();
    public List<BuildingDestroyed> SupplyDestroyed { get; set; }
    public int SupplyLimit { get; set; }
    public int SupplyLimitTotal { get; set; }
    /// <summary>
    /// Holds one of the ALIVE codes of BattleAlliance, not a yes or no; ALIVE_OK is the value at
    /// the start.
    /// </summary>
    public sbyte Surrender { get; set; }
    public int SurrenderTick { get; set; }
    public int SyncTestCRC { get; set; }
    public int TickCrcValidated { get; set; }
    public int TrainFlagBonus { get; set; }
    public List<TroopCute> TroopsCute { get; set; }
    public GAICommandUISwitcher UiSwitcherPerformed { get; set; }
    public int UnCount { get; set; }
    public OrderedDictionary<int, UnitType> UnTypes { get; set; }
    public short UnderwaterDmg { get; set; }
    /// <summary>
    /// Slots, not a dense list: entries may be null or hold a unit whose life has run out.
    /// </summary>
    public Unit[] Units { get; set; }
    public int Upkeep { get; set; }
    public int Version { get; set; }
    public bool VoiceLabaClose { get; set; }
    public int VoiceMemberId { get; set; }
    public bool VoiceMicClose { get; set; }
    /// <summary>
    /// Has no empty slots, so loops test only the life of a wall.
    /// </summary>
    public List<Wall> Walls { get; set; }
    public sbyte WarnRadius { get; set; }
    public int XpBoost { get; set; }
    public int XpFlagBonus { get; set; }
    public OrderedDictionary<int, int> XyIdMap { get; set; }
    /// <summary>
    /// Three entries, created by init.
    /// </summary>
    public SquadZone[] Zones { get; set; }

    /// <summary>
    /// Left out of serialization, so it must be set again after a battle is read from its saved
    /// state.
    /// </summary>
    [SerializationIgnore]
    public int ProfileCredits { get; set; }

    [SerializationIgnore]
    public int ProfileGold { get; set; }

    [SerializationIgnore]
    public bool SurrenderAlready { get; set; }

    // Only of a player in a battle between players.
    [SerializationIgnore]
    public sbyte[] StatBonusChestsPicked { get; set; }

    /// <summary>
    /// Keyed by the building type id modulo 100. The counts are sbyte, so they hold at most 127.
    /// </summary>
    [SerializationIgnore]
    public OrderedDictionary<sbyte, sbyte> StatBuildingsConstructed { get; set; }

    /// <summary>
    /// Has the same keys as StatBuildingsConstructed, since initStats fills both in one loop.
    /// </summary>
    [SerializationIgnore]
    public OrderedDictionary<sbyte, sbyte> StatBuildingsCurr { get; set; }

    [SerializationIgnore]
    public short[] StatChestResourcesPicked { get; set; }

    /// <summary>
    /// Keyed by the unit type id modulo 100, with entries only for types that have a price. The
    /// counts are short, unlike those of buildings.
    /// </summary>
    [SerializationIgnore]
    public OrderedDictionary<sbyte, short> StatUnitsProduced { get; set; }

    /// <summary>Flags of the result. Setting n adds bit n - 1 to those already set.</summary>
    [SerializationIgnore]
    public int State
    {
        get => StateFlags;
        // Setting 1 and then 3 gives 1 and then 5, so reading returns the gathered bits and not
        // the number last set. Numbers start at 1: C# masks the shift count, so 0 would set the
        // sign bit. No bit is cleared here.
        set => StateFlags |= 1 << (value - 1);
    }

    /// <summary>
    /// Carries the raw bits under the name State, whose own property is not serialized. Reading
    /// them back through State would take the bits for a number: 5 would become 16.
    /// </summary>
    [Wire("State")]
    internal int StateFlags { get; set; }

    /// <summary>
    /// Calculates nothing itself: the caller passes the finished value. The field is set for every
    /// side, but the command goes out only for the own one.
    /// </summary>
    public void calcEnergyDemand(Battle battle, int energy_demand)
    {
        EnergyDemand = energy_demand;
        if (this == battle.OwnSide)
        {
            battle.CommandAdd.addCommandSideEnergyDemand(this, energy_demand);
        }
    }

    public void calcEnergySupply(Battle battle, int energy_supply)
    {
        EnergySupply = energy_supply;
        if (this == battle.OwnSide)
        {
            battle.CommandAdd.addCommandSideEnergySupply(this, energy_supply);
        }
    }

    public void calcGold(Battle battle, int gold)
    {
        // The value is stored as given, with no lower limit. In contrast to the periodic report in
        // BattleAct.sideIncome, the command goes out at once and only for the own side.
        Gold = gold;
        if (this == battle.OwnSide)
        {
            battle.CommandAdd.addCommandSideGold(this, gold);
        }

        // A negative amount is logged with side and tick but not corrected: -5 stays in Gold and
        // has already been sent.
        if (gold < 0)
        {
            battle.Logger.error(
                "Side " + Id + " got resource = " + gold + " on tick " + battle.GlobalTick, "Negative resource value");
        }
    }

    public void calcIncome(Battle battle, int income)
    {
        Income = income;
        if (this == battle.OwnSide)
        {
            battle.CommandAdd.addCommandSideIncome(this, income);
        }
    }

    /// <summary>
    /// Kept apart from Income, so a change to one does not update the other; the caller has to set
    /// both where both change.
    /// </summary>
    public void calcIncomeUpkeeped(Battle battle, int income)
    {
        IncomeUpkeeped = income;
        if (this == battle.OwnSide)
        {
            battle.CommandAdd.addCommandSideIncomeUpkeeped(this, income);
        }
    }
}
