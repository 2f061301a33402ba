/*
 * Answers AdsAccelerateUpgradeRequest with the seconds gained, the finish time and whether the
 * upgrade is done.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AdsAccelerateUpgradeAnswer : ConfirmationMessage
{
    public override int Type => 1609;

    public DateTime AdsAccelerateDt { get; set; }
    public bool Finished { get; set; }
    /// <summary>
    /// A duration in whole seconds, whereas UpgFinish is a point in time.
    /// </summary>
    public int SecondsAccelerated { get; set; }
    public DateTime UpgFinish { get; set; }
    public UpgradeLevel Upgrade { get; set; }
}
