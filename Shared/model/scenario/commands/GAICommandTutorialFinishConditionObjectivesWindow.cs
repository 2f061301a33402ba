namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionObjectivesWindow : GAICommand
{
    public override int EntityType => 1360;

    public sbyte Active { get; set; }
}
