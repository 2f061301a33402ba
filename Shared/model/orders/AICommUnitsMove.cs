namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommUnitsMove : AIComm
{
    public override int Type => 5300;

    public sbyte AutoSiege { get; set; }
    public sbyte Forced { get; set; } = 1;
    public sbyte ObjCategory { get; set; }
    public int ObjId { get; set; }
    public int ObjTypeId { get; set; }
    public bool SameSpeed { get; set; }
    public bool TakePosition { get; set; }
    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
