/*
 * Carries an upgrade for confirming an acceleration, extending ConfirmationMessage where plain
 * requests extend Message.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ConfirmAccelerateUpgradeRequest : ConfirmationMessage
{
    public override int Type => MessageTypes.CONFIRM_ACCELERATE_UPGRADE_REQUEST;

    [Text(TextKind.Id)] public UpgradeLevel Upgrade { get; set; }
}
