/*
 * Links regions into a graph, so traversal must remember visited ones to survive cycles.
 */
namespace com.stonecrow.vyr.entities;

public partial class Region : Entity
{
    public override int EntityType => 88;

    public List<Region> Links { get; set; }
    public List<MissionDescription> Missions { get; set; }
    public string Name { get; set; }
}
