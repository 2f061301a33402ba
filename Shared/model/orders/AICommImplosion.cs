namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommImplosion : AIComm
{
    public override int Type => 5500;

    public int BuId { get; set; }
    public int ObjTypeId { get; set; }
    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
