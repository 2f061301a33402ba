/*
 * Pairs an upgrade level with the moment its research finishes.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>An upgrade level under research.</summary>
public partial class NewUpgradeLevel : Entity
{
    public NewUpgradeLevel()
    {
    }

    /// <summary>
    /// Leaves Id and QuickStartBonus for the caller to set, and stores the finish time without
    /// conversion.
    /// </summary>
    public NewUpgradeLevel(UpgradeLevel upgrade, DateTime finish)
    {
        Upgrade = upgrade;
        Finish = finish;
    }

    public override int EntityType => EntityTypes.NEW_UPGRADE_LEVEL;

    public DateTime Finish { get; set; }
    public UpgradeLevel Upgrade { get; set; }
    public sbyte QuickStartBonus { get; set; }
}
