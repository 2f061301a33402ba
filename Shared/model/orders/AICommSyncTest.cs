namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommSyncTest : AIComm
{
    public override int Type => 5706;
    public override bool ToBeCalculated => false;

    public int Value { get; set; }
}
