namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitsSpec : GAICommand
{
    public override int EntityType => 1366;

    public int State { get; set; }
}
