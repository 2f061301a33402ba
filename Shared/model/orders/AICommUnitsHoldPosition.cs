namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommUnitsHoldPosition : AIComm
{
    public override int Type => 5304;

    public int[] Units { get; set; }
}
