namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSquadZone : GAICommand
{
    public override int EntityType => 1155;

    public int Dx { get; set; }
    public int Dy { get; set; }
    public int H { get; set; }
    public short Orient { get; set; }
    public sbyte Type { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
