namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommBattleResume : AIComm
{
    public override int Type => 5550;

    public int Tick { get; set; }
}
