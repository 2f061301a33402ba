namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommWinPVP : AIComm
{
    public override int Type => 5562;
    public override bool ToBeCalculated => false;
}
