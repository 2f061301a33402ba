namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommSurrender : AIComm
{
    public override int Type => 5560;
    public override bool ToBeCalculated => false;

    public AICommSurrender()
    {
    }

    /// <summary>The side has fled.</summary>
    public AICommSurrender(int senderTick, int side)
    {
        SenderTick = senderTick;
        SideId = side;
        Alive = -4;
    }

    public sbyte Alive { get; set; } = -2;
}
