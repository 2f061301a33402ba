/*
 * Answers a goods purchase; Amount is an sbyte, so 127 is its maximum.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BuyGoodsAnswer : ConfirmationMessage
{
    public override int Type => 1201;

    public sbyte Amount { get; set; }
    public Goods Goods { get; set; }
}
