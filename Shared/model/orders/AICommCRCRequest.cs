namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommCRCRequest : AIComm
{
    public override int Type => 5703;
    public override bool ToBeCalculated => false;

    public int Tick { get; set; }
}
