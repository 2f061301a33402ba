/*
 * Ties a mine id to a cell, and can write the three values as text.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class MineSetItem : StoneCrowSerializable
{
    public short CellX { get; set; }
    public short CellY { get; set; }
    public int MineId { get; set; }

    public override string ToString() => $"MineSetItem{{cell_x={CellX}, cell_y={CellY}, mine_id={MineId}}}";
}
