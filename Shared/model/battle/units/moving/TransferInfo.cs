/*
 * Pairs a unit type with a life value for serialization.
 */
namespace com.stonecrow.vyr.entities;

public sealed partial class TransferInfo : StoneCrowSerializable
{
    public short Life { get; set; }
    public UnitType UnitType { get; set; }
}
