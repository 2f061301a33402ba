/*
 * Names an event by its type and lists its parameters.
 */
namespace com.stonecrow.vyr.entities;

public partial class Event : StoneCrowSerializable
{
    public List<Pair> Parameters { get; set; }
    public string Type { get; set; }
}
