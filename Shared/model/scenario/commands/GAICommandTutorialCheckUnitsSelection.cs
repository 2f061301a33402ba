namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialCheckUnitsSelection : GAICommand
{
    public override int EntityType => 1336;
}
