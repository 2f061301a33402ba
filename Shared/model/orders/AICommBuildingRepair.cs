namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBuildingRepair : AIComm
{
    public override int Type => 5402;

    public int Bu { get; set; }
    public int Price { get; set; }
}
