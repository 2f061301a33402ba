namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommExecutionLags : AIComm
{
    public override int Type => 5705;
    public override bool ToBeCalculated => false;

    public AICommExecutionLags()
    {
    }

    public AICommExecutionLags(int senderTick, int side, int firstTick, int[] lags)
    {
        SenderTick = senderTick;
        SideId = side;
        FirstTick = firstTick;
        Lags = lags;
    }

    public int FirstTick { get; set; }
    public int[] Lags { get; set; }
}
