namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommUnitsStop : AIComm
{
    public override int Type => 5301;

    public int[] Units { get; set; }
}
