namespace com.stonecrow.vyr.entities.battle.descriptions;

/// <summary>The results of a mission.</summary>
public sealed class PvEBattleResults : BattleStatistics
{
    /// <summary>The points that each side lost, by side id.</summary>
    public OrderedDictionary<int, int> Losses { get; set; }

    public List<Boost> Boosts { get; set; }
    public List<GoodsBattleBoost> Purchases { get; set; }

    /// <summary>Which secondary objectives of side 1 were achieved, by objective id - 1.</summary>
    public bool[] Aims { get; set; }

    public BattleAlliance Winner { get; set; }
    public sbyte Difficulty { get; set; }
    public int CommandsSent { get; set; }
}
