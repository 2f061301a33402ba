namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBuSet : AIComm
{
    public override int Type => 5400;

    public short Angle { get; set; }
    public bool Boosted { get; set; }
    public int BuType { get; set; }
    public int RequestId { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
