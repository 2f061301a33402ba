namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBuyUnit : AIComm
{
    public override int Type => 5405;

    public int Bu { get; set; }
    public int UnType { get; set; }
}
