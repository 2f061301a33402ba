namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandRoute : GAICommand
{
    public override int EntityType => 1151;

    public sbyte Base { get; set; }
    public GAICoordinate[] Coordinates { get; set; }
    public sbyte Corners { get; set; }
    public sbyte Ignore { get; set; }
    public sbyte Speed { get; set; }
    public sbyte Trooped { get; set; }
    public sbyte Type { get; set; }
}
