/*
 * Confirms an accelerated Upgrade; though named a request, it inherits Status and Confirm.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ConfirmAccelerateUpgradeRequest : ConfirmationMessage
{
    public override int Type => 1607;

    public UpgradeLevel Upgrade { get; set; }
}
