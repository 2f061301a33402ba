/*
 * Asks to start the upgrade in UpgradeLevel, answered by UpgradeAnswer.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UpgradeRequest : Message
{
    public override int Type => MessageTypes.UPGRADE_REQUEST;

    public UpgradeLevel UpgradeLevel { get; set; }
}
