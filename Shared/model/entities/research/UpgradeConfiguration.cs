/*
 * Configures upgrade durations with a divider and a range, plus two dates.
 */
namespace com.stonecrow.vyr.entities;

public partial class UpgradeConfiguration : PlainRecord
{
    public DateTime DtPackEnd { get; set; }
    public float DurationDivider { get; set; }
    public int UpgDurationFrom { get; set; }
    public int UpgDurationTo { get; set; }
    public DateTime AdsAccelerateDt { get; set; }
}
