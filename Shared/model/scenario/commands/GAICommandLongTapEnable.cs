namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandLongTapEnable : GAICommand
{
    public override int EntityType => 1370;
}
