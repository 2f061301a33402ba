/*
 * Answers UpgradeRequest with the upgrade, a date and a quick start bonus, or with a refusal code.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UpgradeAnswer : ConfirmationMessage
{
    /// <summary>
    /// Numbering belongs to this message: an upgrade already complete is 4 here but 2 in
    /// AccelerateUpgradeAnswer.
    /// </summary>
    public const sbyte STATUS_NO_ENOUGH_MONEY = 1;
    public const sbyte STATUS_NO_UPGRADE_CONTRIBUTION_RESOLVED = 2;
    public const sbyte STATUS_NO_RESEARCH_CONTRIBUTION_RESOLVED = 3;
    public const sbyte STATUS_UPGRADE_IS_COMPLETE_ALREADY = 4;
    public const sbyte STATUS_DUPLICATE_UPGRADE = 5;
    public const sbyte STATUS_EXCEPTION = 6;
    public const sbyte STATUS_MATCHED_TO_BATTLE = 7;

    public override int Type => MessageTypes.UPGRADE_ANSWER;
    public override int RequestType => MessageTypes.UPGRADE_REQUEST;

    [Text(Label = "upgradeLevel")] public UpgradeLevel Upgrade { get; set; }
    /// <summary>
    /// A value type, so an unset date reads as DateTime.MinValue, not null.
    /// </summary>
    public DateTime Date { get; set; }
    public sbyte QuickStartBonus { get; set; }
}
