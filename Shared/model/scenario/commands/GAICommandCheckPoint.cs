namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCheckPoint : GAICommand
{
    public override int EntityType => 1168;

    public sbyte Base { get; set; }
    public int JumpSide1 { get; set; }
    public int JumpSide2 { get; set; }
    public int JumpSide3 { get; set; }
    public int JumpSide4 { get; set; }
    public int JumpSide5 { get; set; }
    public int JumpSide6 { get; set; }
    public sbyte Model { get; set; }
    public sbyte Occupation { get; set; }
    public sbyte Radius { get; set; }
    public int Time { get; set; }
    public sbyte Type { get; set; }
    public sbyte UnState { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
