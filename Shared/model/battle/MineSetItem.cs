/*
 * Names a mine by id and its cell.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class MineSetItem : StoneCrowSerializable
{
    public short CellX { get; set; }
    public short CellY { get; set; }
    public int MineId { get; set; }
}
