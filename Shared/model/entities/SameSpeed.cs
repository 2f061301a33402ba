/*
 * Pairs a coordinate with a speed between -128 and 127.
 */
namespace com.stonecrow.vyr.entities;

public partial class SameSpeed : StoneCrowSerializable
{
    public Coordinate Coord { get; set; }
    public sbyte Speed { get; set; }
}
