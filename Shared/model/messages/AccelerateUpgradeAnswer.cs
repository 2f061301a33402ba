/*
 * Answers AccelerateUpgradeRequest with a Gold figure and the upgrade concerned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AccelerateUpgradeAnswer : ConfirmationMessage
{
    public override int Type => 1606;

    public int Gold { get; set; }
    public UpgradeLevel Upgrade { get; set; }
}
