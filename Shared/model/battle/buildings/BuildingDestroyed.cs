/*
 * Carries a building type and a tick as plain serializable data.
 */
namespace com.stonecrow.vyr.entities;

public partial class BuildingDestroyed : StoneCrowSerializable
{
    public BuildingType BuType { get; set; }
    public int Tick { get; set; }
}
