/*
 * Specialises Upgrade for a building type, held in Owner.
 */
namespace com.stonecrow.vyr.entities;

public partial class UpgradeBuilding : Upgrade
{
    public override int EntityType => 28;

    public BuildingType Owner { get; set; }
}
