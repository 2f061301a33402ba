namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommCRCRequest : AIComm
{
    public override int Type => 5703;

    public int Tick { get; set; }
}
