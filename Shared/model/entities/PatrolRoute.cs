/*
 * Wraps a list of coordinates that starts empty, not null.
 */
namespace com.stonecrow.vyr.entities;

public partial class PatrolRoute : StoneCrowSerializable
{
    public List<Coordinate> Points { get; set; } = [];
}
