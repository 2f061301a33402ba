/*
 * Holds a path as plain data, with flags, coordinates and ticks in separate arrays beside one
 * length.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class PathCoordInfo : StoneCrowSerializable
{
    public bool[] Cross { get; set; }
    public int Len { get; set; }
    public sbyte Obstacled { get; set; }
    public short[][] Pathe { get; set; }
    public int[] Tick { get; set; }
    public Wall Wall { get; set; }
    public int WallLen { get; set; }
}
