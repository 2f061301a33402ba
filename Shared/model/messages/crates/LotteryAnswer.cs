/*
 * Answers LotteryRequest with lottery items, a date and the free attempts left.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class LotteryAnswer : ConfirmationMessage
{
    /// <summary>
    /// Too soon is 1 here but 3 in CrateNotificationMessage.
    /// </summary>
    public const sbyte STATUS_TOO_SOON = 1;
    public const sbyte STATUS_LEVEL_TOO_LOW = 2;

    public override int Type => MessageTypes.LOTTERY_ANSWER;
    public override int RequestType => MessageTypes.LOTTERY_REQUEST;

    public List<LotteryItem> LotteryItems { get; set; }
    public DateTime LotteryDate { get; set; }
    public int FreeAttemptsLeft { get; set; }
}
