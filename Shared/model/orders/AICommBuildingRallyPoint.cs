namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBuildingRallyPoint : AIComm
{
    public override int Type => 5403;

    public int Bu { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
