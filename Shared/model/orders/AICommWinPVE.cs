namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommWinPVE : AIComm
{
    public override int Type => 5561;
    public override bool ToBeCalculated => false;
}
