/*
 * Gives upgrades their common name, icon, position and levels; being abstract, it exists only
 * through subclasses such as UpgradeBuilding.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A research upgrade with its levels.</summary>
public abstract partial class Upgrade : Entity
{
    public UpgradeLevel[] Levels { get; set; }
    public sbyte Order { get; set; }
    public sbyte Slot { get; set; }
    public string Name { get; set; }
    public string Desc { get; set; }
    public string Icon { get; set; }
}
