namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBuildingLevel : GAICommand
{
    public override int EntityType => 1355;

    public sbyte Level { get; set; }
}
