namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBattleResume : AIComm
{
    public override int Type => 5550;
    public override bool ToBeCalculated => false;

    public AICommBattleResume()
    {
    }

    public AICommBattleResume(int senderTick, int side, int tick)
    {
        SenderTick = senderTick;
        SideId = side;
        Tick = tick;
    }

    public int Tick { get; set; }
}
