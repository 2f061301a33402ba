/*
 * Answers AccelerateUpgradeRequest with the upgrade concerned and a Gold amount.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AccelerateUpgradeAnswer : ConfirmationMessage
{
    /// <summary>
    /// Codes are local to this message: being matched to a battle is 5 here but 7 in UpgradeAnswer
    /// and 8 in BuyGoodsAnswer.
    /// </summary>
    public const sbyte STATUS_NOT_ENOUGH_MONEY = 1;
    public const sbyte STATUS_UPGRADE_IS_COMPLETE_ALREADY = 2;
    public const sbyte STATUS_NO_UPGRADE_IN_PROGRESS = 3;
    public const sbyte STATUS_ANOTHER_UPGRADE_IN_PROGRESS = 4;
    public const sbyte STATUS_MATCHED_TO_BATTLE = 5;

    public override int Type => MessageTypes.ACCELERATE_UPGRADE_ANSWER;
    public override int RequestType => MessageTypes.ACCELERATE_UPGRADE_REQUEST;

    public UpgradeLevel Upgrade { get; set; }
    public int Gold { get; set; }
}
