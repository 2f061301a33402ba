/*
 * Announces removed goods, differing from AddedGoods only in its type.
 */
namespace com.stonecrow.vyr.messages;

public partial class DeletedGoods : GoodsMessage
{
    public override int Type => MessageTypes.DELETE_GOODS;
}
