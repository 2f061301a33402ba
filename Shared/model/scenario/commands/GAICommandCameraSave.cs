namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCameraSave : GAICommand
{
    public override int EntityType => 1108;
}
