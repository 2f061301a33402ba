/*
 * Asks to speed up the upgrade held in Upgrade, answered by AccelerateUpgradeAnswer.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AccelerateUpgradeRequest : Message
{
    public override int Type => MessageTypes.ACCELERATE_UPGRADE_REQUEST;

    public UpgradeLevel Upgrade { get; set; }
}
