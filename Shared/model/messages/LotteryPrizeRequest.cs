/*
 * Reports AdsShowResult as a signed byte under type 2402, answered by 2403.
 */
namespace com.stonecrow.vyr.messages;

public partial class LotteryPrizeRequest : Message
{
    public override int Type => 2402;

    public sbyte AdsShowResult { get; set; }
}
