namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionMining : GAICommand
{
    public override int EntityType => 1359;
}
