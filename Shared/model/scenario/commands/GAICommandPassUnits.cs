namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPassUnits : GAICommand
{
    public override int EntityType => 1144;

    public sbyte BaseFrom { get; set; }
    public sbyte BaseTo { get; set; }
    public sbyte Picked { get; set; }
    public int SideTo { get; set; }
}
