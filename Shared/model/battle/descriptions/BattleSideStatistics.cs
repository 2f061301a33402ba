/*
 * Collects the figures of one side as plain data, with one value worked out on reading. The
 * TextFields attribute names the properties that belong to the text form, in an order different
 * from the declarations; others, such as BonusChestGold or DeadTick, aren't in it. A new property
 * therefore has to be added there by hand if the text should have it.
 */
namespace com.stonecrow.vyr.entities.battle.descriptions;

/// <summary>The figures of one side. The rules fill some of them, the server the others.</summary>
[TextFields(
    nameof(Profile), nameof(Alliance), nameof(Alive), nameof(AliveState), nameof(Points), nameof(Activity),
    nameof(TimePoints), nameof(UnitsAmount), nameof(EnemyUnitsAmount), nameof(BuildingsAmount),
    nameof(EnemyBuildingsAmount), nameof(CommandsSent), nameof(Stage), nameof(KillScore), nameof(Bot),
    nameof(Flee), nameof(TotalNuclearLaunches), nameof(State), nameof(TotalKilled), nameof(TotalMineSweeped),
    nameof(ChaosBattleScore), nameof(ChaosBattleRank), nameof(ChaosGloryScore), nameof(ChaosId), nameof(MmrChange),
    nameof(MmrAfter))]
public partial class BattleSideStatistics : PlainRecord
{
    public int Activity { get; set; }
    public bool Alive { get; set; }
    public sbyte AliveState { get; set; }
    public sbyte Alliance { get; set; }
    public int BonusChestGold { get; set; }
    public int BonusChestsPickedLand { get; set; }
    public int BonusChestsPickedSea { get; set; }
    /// <summary>
    /// The label differs from the property name, so renaming the property leaves the label as it
    /// is.
    /// </summary>
    [Text(Label = "isBot")]
    public bool Bot { get; set; }
    public int BuildingsAmount { get; set; }
    public int BuildingsConstr { get; set; }
    public int ChaosBattleRank { get; set; }
    public int ChaosBattleScore { get; set; }
    public int ChaosGloryScore { get; set; }
    public int ChaosId { get; set; }
    public int CommandsSent { get; set; }
    public int DamageBuildingScore { get; set; }
    public int DeadTick { get; set; }
    public int DestoryTeammateBuildings { get; set; }
    public sbyte Difficulty { get; set; }
    public int EnemyBuildingsAmount { get; set; }
    public int EnemyUnitsAmount { get; set; }
    [Text(Label = "isFlee")]
    public bool Flee { get; set; }
    /// <summary>
    /// Starts as null, like the other collections here, until whoever fills the record assigns it.
    /// </summary>
    public OrderedDictionary<int, int> HeavyVehiclesTrained { get; set; }
    public int HqsSize { get; set; }
    public int IdleTime { get; set; }
    public double KillScore { get; set; }
    public int KillUnitScore { get; set; }
    public bool MVP { get; set; }
    public int MasterBuildingDestoryTick { get; set; }
    public int MmrAfter { get; set; }
    public int MmrChange { get; set; }
    public int Points { get; set; }
    [Text(TextKind.Profile)]
    public PublicProfile Profile { get; set; }
    public int Stage { get; set; }
    public sbyte[] StatBonusChestsPicked { get; set; }
    /// <summary>
    /// Both key and value are sbyte, so a value can't go above 127; StatUnitsProduced has short
    /// values, up to 32767.
    /// </summary>
    public OrderedDictionary<sbyte, sbyte> StatBuildingsConstructed { get; set; }
    public short[] StatChestResourcesPicked { get; set; }
    public OrderedDictionary<sbyte, short> StatUnitsProduced { get; set; }
    public int State { get; set; }
    public int SurrenderTick { get; set; }
    public int TimePoints { get; set; }
    public int TotalKilled { get; set; }
    public int TotalMineSweeped { get; set; }
    public int TotalNuclearLaunches { get; set; }
    public int UnitsAmount { get; set; }
    public int UnitsTrained { get; set; }

    /// <summary>
    /// Has no value of its own: 3 picked on land and 2 at sea give 5. To change it, change the
    /// parts.
    /// </summary>
    public int TotalBonusChestsPicked => BonusChestsPickedLand + BonusChestsPickedSea;
}
