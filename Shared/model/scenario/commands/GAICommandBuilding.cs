namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBuilding : GAICommand
{
    public override int EntityType => 1104;

    public short Angle { get; set; }
    public sbyte Base { get; set; }
    public sbyte Level { get; set; }
    public sbyte State { get; set; }
    public int TypeId { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override sbyte checkBase() => Base;
}
