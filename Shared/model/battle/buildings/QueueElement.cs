/*
 * Pairs a unit type with a count; the parameterless constructor leaves the count at 0.
 */
namespace com.stonecrow.vyr.entities;

public sealed partial class QueueElement : StoneCrowSerializable
{
    public QueueElement()
    {
    }

    public QueueElement(int count, UnitType unType)
    {
        Count = count;
        UnType = unType;
    }

    public int Count { get; set; }
    public UnitType UnType { get; set; }
}
