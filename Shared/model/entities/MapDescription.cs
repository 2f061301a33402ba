/*
 * Describes a map by name, file and size; missions refer to it through MissionDescription.Map.
 */
namespace com.stonecrow.vyr.entities;

public partial class MapDescription : Entity
{
    public override int EntityType => 68;

    public string File { get; set; }
    public int Height { get; set; }
    public string Name { get; set; }
    public int Width { get; set; }
}
