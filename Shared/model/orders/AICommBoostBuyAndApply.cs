namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBoostBuyAndApply : AIComm
{
    public override int Type => 5506;

    public int GoodsId { get; set; }
}
