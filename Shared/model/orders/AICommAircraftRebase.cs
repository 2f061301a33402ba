namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommAircraftRebase : AIComm
{
    public override int Type => 5309;

    public int BuId { get; set; }
    public int[] Units { get; set; }
}
