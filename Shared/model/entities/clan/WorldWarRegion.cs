/*
 * Joins a region of the map with the fraction that owns it in the war.
 */
namespace com.stonecrow.vyr.entities.clan;

public partial class WorldWarRegion : Entity
{
    public WorldWarRegion()
    {
    }

    /// <summary>
    /// Takes over the region's Id, so both share one number; assigning Region later does not update
    /// it.
    /// </summary>
    public WorldWarRegion(Region region, Fraction owner)
    {
        Id = region.Id;
        Region = region;
        Owner = owner;
    }

    public override int EntityType => EntityTypes.WORLD_WAR_REGION;

    public Region Region { get; set; }
    public Fraction Owner { get; set; }
}
