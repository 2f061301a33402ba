namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBuildingHealth : GAICommand
{
    public override int EntityType => 1354;

    public sbyte Health { get; set; }
}
