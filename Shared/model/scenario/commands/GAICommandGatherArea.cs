namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandGatherArea : GAICommand
{
    public override int EntityType => 1125;

    public int H { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
