namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommUnitLoading : AIComm
{
    public override int Type => 5312;

    public int ObjId { get; set; }
    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
