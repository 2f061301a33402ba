/*
 * Server message about one upgrade, separate from the confirmation in UpgradeAnswer.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UpgradeNotification : OutgoingMessage
{
    public override int Type => 1602;

    public UpgradeLevel Upgrade { get; set; }
}
