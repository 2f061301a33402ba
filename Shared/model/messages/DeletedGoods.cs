/*
 * Reports deleted goods; the content comes from GoodsMessage, only Type differs.
 */
namespace com.stonecrow.vyr.messages;

public partial class DeletedGoods : GoodsMessage
{
    public override int Type => 1293;
}
