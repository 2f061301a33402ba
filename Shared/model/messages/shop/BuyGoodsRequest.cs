/*
 * Asks to buy goods, stating an amount and gold, credit and token figures.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BuyGoodsRequest : Message
{
    public override int Type => MessageTypes.BUY_GOODS_REQUEST;

    public sbyte Amount { get; set; }
    public int Gold { get; set; }
    public int Credits { get; set; }
    public int Tokens { get; set; }
    /// <summary>
    /// Text, unlike the three int figures above, and null when unset.
    /// </summary>
    public string Real { get; set; }
    public Goods Goods { get; set; }
}
