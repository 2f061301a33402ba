/*
 * Confirms an attempt to shorten an upgrade by watching ads, returning the upgrade, its finish
 * time and the seconds gained.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AdsAccelerateUpgradeAnswer : ConfirmationMessage
{
    /// <summary>
    /// These codes belong to this answer: 1 means ads not watched here, but ads not available in
    /// AdsRewardAnswer.
    /// </summary>
    public const sbyte STATUS_ADS_NOT_WATCHED = 1;
    public const sbyte STATUS_UPGRADE_IS_COMPLETE_ALREADY = 2;
    public const sbyte STATUS_NO_UPGRADE_IN_PROGRESS = 3;
    public const sbyte STATUS_ANOTHER_UPGRADE_IN_PROGRESS = 4;
    public const sbyte STATUS_TOO_SOON = 5;

    public override int Type => MessageTypes.ADS_ACCELERATE_UPGRADE_ANSWER;
    public override int RequestType => MessageTypes.ADS_ACCELERATE_UPGRADE_REQUEST;

    public UpgradeLevel Upgrade { get; set; }
    public DateTime UpgFinish { get; set; }
    public DateTime AdsAccelerateDt { get; set; }
    public bool Finished { get; set; }
    public int SecondsAccelerated { get; set; }
}
