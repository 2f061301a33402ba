namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommCancelBuyUnit : AIComm
{
    public override int Type => 5406;

    public int Bu { get; set; }
    public int UnType { get; set; }
}
