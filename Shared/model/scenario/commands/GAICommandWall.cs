namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandWall : GAICommand
{
    public override int EntityType => 1166;

    public sbyte Base { get; set; }
    public int H { get; set; }
    public int TypeId { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override sbyte checkBase() => Base;
}
