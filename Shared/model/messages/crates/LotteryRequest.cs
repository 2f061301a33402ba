/*
 * Asks for the lottery state, which LotteryAnswer returns; no fields.
 */
namespace com.stonecrow.vyr.messages;

public partial class LotteryRequest : Message
{
    public override int Type => MessageTypes.LOTTERY_REQUEST;
}
