/*
 * Represents a queue entry as a unit type and a count.
 */
namespace com.stonecrow.vyr.entities;

public partial class QueueElement : StoneCrowSerializable
{
    public int Count { get; set; }
    public UnitType UnType { get; set; }
}
