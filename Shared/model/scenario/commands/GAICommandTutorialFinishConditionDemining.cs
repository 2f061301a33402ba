namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionDemining : GAICommand
{
    public override int EntityType => 1358;
}
