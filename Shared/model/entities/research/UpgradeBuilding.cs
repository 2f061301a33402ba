/*
 * Makes an upgrade belong to a type of building.
 */
namespace com.stonecrow.vyr.entities;

public partial class UpgradeBuilding : Upgrade
{
    public override int EntityType => EntityTypes.UPGRADE_BUILDING;

    public BuildingType Owner { get; set; }
}
