/*
 * Provides the common base for UpgradeBuilding and UpgradeUnit, which add the owner and
 * EntityType.
 */
namespace com.stonecrow.vyr.entities;

public abstract partial class Upgrade : Entity
{
    public string Desc { get; set; }
    public string Icon { get; set; }
    public string Name { get; set; }
    public UpgradeLevel[] Levels { get; set; }
    public sbyte Order { get; set; }
    public sbyte Slot { get; set; }
}
