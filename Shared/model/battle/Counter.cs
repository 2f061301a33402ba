/*
 * Holds an amount for a type, subtype and id.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class Counter : StoneCrowSerializable
{
    public sbyte Amount { get; set; }
    public int AmountInt { get; set; }
    /// <summary>
    /// Starts at -1, which keeps "not set" apart from 0.
    /// </summary>
    public sbyte BuUn { get; set; } = -1;
    public int Id { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
}
