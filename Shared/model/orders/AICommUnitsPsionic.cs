namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommUnitsPsionic : AIComm
{
    public override int Type => 5310;

    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
