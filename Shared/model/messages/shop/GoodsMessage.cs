/*
 * Holds the goods list shared by AddedGoods and DeletedGoods.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

[TextFields]
public abstract partial class GoodsMessage : OutgoingMessage
{
    public List<Goods> Goods { get; set; }
}
