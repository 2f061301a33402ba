namespace com.stonecrow.vyr.entities.battle;

/// <summary>The map: cells by row and column, and what is derived from them.</summary>
public sealed partial class BattleMap : Entity
{
    public override int EntityType => 79;

    public BattleCell[][] Cells { get; set; }
    public BattleCrosscell[][] Crosscells { get; set; }
    public short HashH { get; set; }
    public short HashW { get; set; }
    public sbyte HeightMax { get; set; }
    public short MapH { get; set; }
    public short MapW { get; set; }
    public int TickAttackMax { get; set; }
    public int TickAttackMin { get; set; }

    /// <summary>
    /// By level, the cells at or below it, as bit maps like the fog; the entry for the highest
    /// level holds the water that a submerged viewer sees.
    /// </summary>
    public List<int[][]> HillMask { get; private set; }

    internal PointGrid Points { get; private set; }
}
