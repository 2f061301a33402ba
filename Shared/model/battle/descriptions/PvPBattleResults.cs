namespace com.stonecrow.vyr.entities.battle.descriptions;

/// <summary>The results of a battle between players.</summary>
public sealed class PvPBattleResults : BattleStatistics
{
    public BattleAlliance Winner { get; set; }

    /// <summary>The figures of each side by side id, in the battle's order of sides.</summary>
    public OrderedDictionary<int, BattleSideStatistics> Points { get; set; }

    /// <summary>The tick from which the winner of a slow surrender was known; 0 for none.</summary>
    public int DurationActive { get; set; }
}
