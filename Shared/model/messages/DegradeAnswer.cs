/*
 * Answers DegradeRequest with the affected Upgrade, a Date and a quick start bonus.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class DegradeAnswer : ConfirmationMessage
{
    public override int Type => 1612;

    public DateTime Date { get; set; }
    public sbyte QuickStartBonus { get; set; }
    public UpgradeLevel Upgrade { get; set; }
}
