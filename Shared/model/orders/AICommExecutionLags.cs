namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommExecutionLags : AIComm
{
    public override int Type => 5705;

    public int FirstTick { get; set; }
    public int[] Lags { get; set; }
}
