/*
 * Asks to cancel one upgrade; its text label is "upgradeLevel", matching the answer's.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CancelUpgradeRequest : Message
{
    public override int Type => MessageTypes.CANCEL_UPGRADE_REQUEST;

    [Text(Label = "upgradeLevel")] public UpgradeLevel Upgrade { get; set; }
}
