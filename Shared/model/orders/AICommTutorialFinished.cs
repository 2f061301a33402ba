namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommTutorialFinished : AIComm
{
    public override int Type => 5551;
    public override bool ToBeCalculated => false;

    public int Gotomark { get; set; }
    public int TutorialId { get; set; }
}
