/*
 * Answers CancelUpgradeRequest, naming the Upgrade that the Status refers to.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CancelUpgradeAnswer : ConfirmationMessage
{
    public override int Type => 1604;

    public UpgradeLevel Upgrade { get; set; }
}
