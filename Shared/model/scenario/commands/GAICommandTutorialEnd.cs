namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialEnd : GAICommand
{
    public override int EntityType => 1301;
}
