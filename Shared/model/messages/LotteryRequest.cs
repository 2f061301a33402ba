/*
 * Asks by its type alone, 2400, and LotteryAnswer replies as 2401.
 */
namespace com.stonecrow.vyr.messages;

public partial class LotteryRequest : Message
{
    public override int Type => 2400;
}
