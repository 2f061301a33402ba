/*
 * Specialises Upgrade for a unit type, held in Owner.
 */
namespace com.stonecrow.vyr.entities;

public partial class UpgradeUnit : Upgrade
{
    public override int EntityType => 29;

    public UnitType Owner { get; set; }
}
