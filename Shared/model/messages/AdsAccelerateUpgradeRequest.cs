/*
 * Reports the Result of an ad shown to accelerate the given Upgrade.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AdsAccelerateUpgradeRequest : Message
{
    public override int Type => 1608;

    public sbyte Result { get; set; }
    public UpgradeLevel Upgrade { get; set; }
}
