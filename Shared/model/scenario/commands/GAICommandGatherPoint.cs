namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandGatherPoint : GAICommand
{
    public override int EntityType => 1126;

    public sbyte Base { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override sbyte checkBase() => Base;
}
