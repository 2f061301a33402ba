/*
 * Describes a map by its size, file and name; missions refer to it through their Map property.
 */
namespace com.stonecrow.vyr.entities;

public partial class MapDescription : Entity
{
    public override int EntityType => EntityTypes.MAP_DESCRIPTION;

    public int Width { get; set; }
    public int Height { get; set; }
    public string File { get; set; }
    public string Name { get; set; }
}
