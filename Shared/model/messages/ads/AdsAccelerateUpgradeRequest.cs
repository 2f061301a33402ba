/*
 * Asks to speed up the given upgrade after an ad, whose outcome goes in Result.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AdsAccelerateUpgradeRequest : Message
{
    public override int Type => MessageTypes.ADS_ACCELERATE_UPGRADE_REQUEST;

    public UpgradeLevel Upgrade { get; set; }
    public sbyte Result { get; set; }
}
