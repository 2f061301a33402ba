/*
 * Plain data with five small signed numbers, each from -128 to 127, and one short.
 */
namespace com.stonecrow.vyr.entities;

public partial class SpeedBoostType : Prototype
{
    public override int EntityType => 2000;

    public sbyte Boost1 { get; set; }
    public sbyte Boost2 { get; set; }
    public sbyte Boost3 { get; set; }
    public sbyte Boost4 { get; set; }
    public sbyte Boost5 { get; set; }
    public short Tmp { get; set; }
}
