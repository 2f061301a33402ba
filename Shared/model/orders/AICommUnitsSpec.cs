namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommUnitsSpec : AIComm
{
    public override int Type => 5302;

    public int State { get; set; }
    public int[] Units { get; set; }
}
