/*
 * Holds the terms on which a boost is sold: the goods id, the boost, two costs, experience and
 * order.
 */
namespace com.stonecrow.vyr.entities;

public partial class GoodsBattleBoost : PlainRecord
{
    public GoodsBattleBoost()
    {
    }

    /// <summary>
    /// Five of the six arguments are integers, so a wrong order compiles unnoticed.
    /// </summary>
    public GoodsBattleBoost(int goodsId, BoostType type, int costG, int costC, int xp, int order)
    {
        GoodsId = goodsId;
        Type = type;
        CostG = costG;
        CostC = costC;
        Xp = xp;
        Order = order;
    }

    public int GoodsId { get; set; }
    public BoostType Type { get; set; }
    public int CostG { get; set; }
    public int CostC { get; set; }
    public int Xp { get; set; }
    public int Order { get; set; }
}
