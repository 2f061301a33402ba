/*
 * Describes an event that runs from DtStart to DtFinish, with its amount and icons. Location is an
 * array of strings, not a single text.
 */
namespace com.stonecrow.vyr.entities.events;

public partial class ActionEventInfo : Entity
{
    public override int EntityType => EntityTypes.ACTION_EVENT;

    public DateTime DtStart { get; set; }
    public DateTime DtFinish { get; set; }
    public int Amount { get; set; }
    public List<string> Icons { get; set; }
    public string[] Location { get; set; }
}
