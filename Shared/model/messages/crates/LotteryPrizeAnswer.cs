/*
 * Answers LotteryPrizeRequest; it adds no payload, just a code for no lottery.
 */
namespace com.stonecrow.vyr.messages;

public partial class LotteryPrizeAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NO_LOTTERY = 1;

    public override int Type => MessageTypes.LOTTERY_PRIZE_ANSWER;
    public override int RequestType => MessageTypes.LOTTERY_PRIZE_REQUEST;
}
