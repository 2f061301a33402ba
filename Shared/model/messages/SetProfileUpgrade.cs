/*
 * Server message describing a profile's upgrade: its finish time, quick start bonus and levels.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetProfileUpgrade : OutgoingMessage
{
    public override int Type => 1011;

    public DateTime Finish { get; set; }
    public sbyte QuickStartBonus { get; set; }
    /// <summary>
    /// NewUpgradeLevel is a different type from the UpgradeLevel below.
    /// </summary>
    public NewUpgradeLevel Upgrade { get; set; }
    public UpgradeLevel UpgradeLevel { get; set; }
}
