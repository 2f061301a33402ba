namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCameraRestore : GAICommand
{
    public override int EntityType => 1107;

    public int Duration { get; set; }
}
