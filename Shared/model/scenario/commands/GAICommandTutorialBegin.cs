namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialBegin : GAICommand
{
    public override int EntityType => 1300;
    public override bool TutorialBegin => true;

    public int Duration { get; set; }
    public int GotoTimeoutMark { get; set; }
    public int Gotomark { get; set; }
    public int Id { get; set; }
}
