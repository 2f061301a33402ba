namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommUnitsBombard : AIComm
{
    public override int Type => 5307;

    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
