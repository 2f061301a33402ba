namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDeployMode : GAICommand
{
    public override int EntityType => 1118;

    public short Time { get; set; }
}
