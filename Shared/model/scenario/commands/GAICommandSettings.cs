namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSettings : GAICommand
{
    public override int EntityType => 1153;

    public sbyte Cp { get; set; }
    public sbyte Energy { get; set; }
    public short WinDelay { get; set; }
}
