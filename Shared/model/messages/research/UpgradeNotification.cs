/*
 * Notifies about a single upgrade; UpgradesNotification does the same for a list.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UpgradeNotification : OutgoingMessage
{
    public override int Type => MessageTypes.UPGRADE_NOTIFICATION;

    [Text(TextKind.Id, Label = "upgradeLevel")] public UpgradeLevel Upgrade { get; set; }
}
