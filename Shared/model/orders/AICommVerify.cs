namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommVerify : AIComm
{
    public override int Type => 5702;
    public override bool ToBeCalculated => false;

    public BattleVerify Verify { get; set; }
}
