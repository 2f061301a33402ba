namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandFogOpenerRemove : GAICommand
{
    public override int EntityType => 1124;

    public int X { get; set; }
    public int Y { get; set; }
}
