/*
 * Confirms LotteryPrizeRequest, type 2402, under type 2403 without further properties here.
 */
namespace com.stonecrow.vyr.messages;

public partial class LotteryPrizeAnswer : ConfirmationMessage
{
    public override int Type => 2403;
}
