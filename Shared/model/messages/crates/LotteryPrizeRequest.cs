/*
 * Asks for the lottery prize, passing on an ad result.
 */
namespace com.stonecrow.vyr.messages;

public partial class LotteryPrizeRequest : Message
{
    public override int Type => MessageTypes.LOTTERY_PRIZE_REQUEST;

    public sbyte AdsShowResult { get; set; }
}
