/*
 * Ties an UpgradeLevel to a finish time; Profile.ActiveUpgrades holds a list of these.
 */
namespace com.stonecrow.vyr.entities;

public partial class NewUpgradeLevel : Entity
{
    public override int EntityType => 71;

    public DateTime Finish { get; set; }
    public sbyte QuickStartBonus { get; set; }
    public UpgradeLevel Upgrade { get; set; }
}
