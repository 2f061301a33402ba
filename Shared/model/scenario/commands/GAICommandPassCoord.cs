namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPassCoord : GAICommand
{
    public override int EntityType => 1171;

    public int Curr { get; set; }
    public sbyte State { get; set; }
}
