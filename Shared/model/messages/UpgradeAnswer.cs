/*
 * Confirms UpgradeRequest with the upgrade level, a date and the quick start bonus;
 * UpgradeNotification carries the level alone.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UpgradeAnswer : ConfirmationMessage
{
    public override int Type => 1601;

    public DateTime Date { get; set; }
    public sbyte QuickStartBonus { get; set; }
    public UpgradeLevel Upgrade { get; set; }
}
