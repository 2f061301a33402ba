namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommCRC : AIComm
{
    public override int Type => 5701;
    public override bool ToBeCalculated => false;

    public int CrcEconomic { get; set; }
    public int CrcTactic { get; set; }
    public int Tick { get; set; }
}
