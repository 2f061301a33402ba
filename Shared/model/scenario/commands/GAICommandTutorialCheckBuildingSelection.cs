namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialCheckBuildingSelection : GAICommand
{
    public override int EntityType => 1330;
}
