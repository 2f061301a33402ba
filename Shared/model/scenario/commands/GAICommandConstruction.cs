namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandConstruction : GAICommand
{
    public override int EntityType => 1111;

    public short Angle { get; set; }
    public sbyte Base { get; set; }
    public sbyte Direction { get; set; }
    public sbyte Level { get; set; }
    public int MinDistance { get; set; }
    public sbyte State { get; set; }
    public int Tick { get; set; }
    public int TypeId { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override sbyte checkBase() => Base;
}
