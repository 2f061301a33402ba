/*
 * Joins missions into a named region whose links lead to other regions, so a walk along them may
 * meet cycles.
 */
namespace com.stonecrow.vyr.entities;

public partial class Region : Entity
{
    public override int EntityType => EntityTypes.REGION;

    public string Name { get; set; }
    public List<Region> Links { get; set; }
    public List<MissionDescription> Missions { get; set; }
}
