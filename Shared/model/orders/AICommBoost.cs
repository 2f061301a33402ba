namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBoost : AIComm
{
    public override int Type => 5503;

    public int BoostId { get; set; }
}
