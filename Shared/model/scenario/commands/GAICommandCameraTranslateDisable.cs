namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCameraTranslateDisable : GAICommand
{
    public override int EntityType => 1110;
}
