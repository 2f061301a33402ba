namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandFogOpener : GAICommand
{
    public override int EntityType => 1123;

    public int H { get; set; }
    public int Tick { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
