/*
 * Holds the battle's grid of cells and cross-cells with its dimensions. Both grids start null, and
 * setting MapW or MapH doesn't allocate them.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BattleMap : Entity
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
}
