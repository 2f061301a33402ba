namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTroopMove : GAICommand
{
    public override int EntityType => 1160;

    public sbyte Base { get; set; }
    public sbyte Forced { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
