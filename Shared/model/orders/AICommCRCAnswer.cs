namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommCRCAnswer : AIComm
{
    public override int Type => 5704;
    public override bool ToBeCalculated => false;

    public CRCInfo CrcInfo { get; set; }
}
