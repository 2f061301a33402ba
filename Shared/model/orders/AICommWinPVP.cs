namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommWinPVP : AIComm
{
    public override int Type => 5562;
}
