/*
 * Answers CancelUpgradeRequest, naming the upgrade and, on refusal, the reason in the status.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CancelUpgradeAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NO_REGISTERED_UPGRADE_IN_CLIENT = 1;
    public const sbyte STATUS_NO_PROCESSING_UPGRADE = 2;
    public const sbyte STATUS_TOO_LATE = 3;

    public CancelUpgradeAnswer()
    {
    }

    /// <summary>
    /// Leaves Status as the base sets it, so a refusal needs its code assigned separately.
    /// </summary>
    public CancelUpgradeAnswer(UpgradeLevel upgrade)
    {
        Upgrade = upgrade;
    }

    public override int Type => MessageTypes.CANCEL_UPGRADE_ANSWER;
    public override int RequestType => MessageTypes.CANCEL_UPGRADE_REQUEST;

    [Text(Label = "upgradeLevel")] public UpgradeLevel Upgrade { get; set; }
}
