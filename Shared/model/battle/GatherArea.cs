/*
 * Describes a rectangle by position and size, with what is to be gathered there and for which
 * side.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class GatherArea : StoneCrowSerializable
{
    public sbyte Amount { get; set; }
    public int H { get; set; }
    public BattleSide Side { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
