/*
 * Ties an upgrade to the unit type that owns it.
 */
namespace com.stonecrow.vyr.entities;

public partial class UpgradeUnit : Upgrade
{
    public override int EntityType => EntityTypes.UPGRADE_UNIT;

    public UnitType Owner { get; set; }
}
