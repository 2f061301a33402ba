namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionTrue : GAICommand
{
    public override int EntityType => 1350;
}
