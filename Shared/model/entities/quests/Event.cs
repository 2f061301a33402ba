/*
 * Describes an event by a type string and a list of parameter pairs.
 */
namespace com.stonecrow.vyr.entities;

public partial class Event : PlainRecord
{
    public string Type { get; set; }
    public List<Pair> Parameters { get; set; }
}
