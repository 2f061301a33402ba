/*
 * Announces added goods; the list itself comes from GoodsMessage.
 */
namespace com.stonecrow.vyr.messages;

public partial class AddedGoods : GoodsMessage
{
    public override int Type => MessageTypes.ADD_GOODS;
}
