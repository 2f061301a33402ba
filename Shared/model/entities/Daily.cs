/*
 * Joins a DailyType to a count and a state for it.
 */
namespace com.stonecrow.vyr.entities;

public partial class Daily : StoneCrowSerializable
{
    public int Count { get; set; }
    public sbyte State { get; set; }
    public DailyType Type { get; set; }
}
