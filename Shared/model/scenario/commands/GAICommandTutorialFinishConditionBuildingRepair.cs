namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBuildingRepair : GAICommand
{
    public override int EntityType => 1356;
}
