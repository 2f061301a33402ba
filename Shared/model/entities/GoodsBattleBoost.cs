/*
 * Offers a BoostType for battle at its own price, linked to goods by GoodsId.
 */
namespace com.stonecrow.vyr.entities;

public partial class GoodsBattleBoost : StoneCrowSerializable
{
    public int CostC { get; set; }
    public int CostG { get; set; }
    public int GoodsId { get; set; }
    public int Order { get; set; }
    public BoostType Type { get; set; }
    public int Xp { get; set; }
}
