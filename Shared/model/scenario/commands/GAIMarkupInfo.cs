/*
 * Holds a coordinate with its delay and two more settings, without any logic here.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAIMarkupInfo : StoneCrowSerializable
{
    public int Back { get; set; }
    public Coordinate Coord { get; set; }
    public int Delay { get; set; }
    public bool Frozen { get; set; }
}
