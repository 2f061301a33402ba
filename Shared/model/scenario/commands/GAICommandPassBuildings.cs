namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPassBuildings : GAICommand
{
    public override int EntityType => 1143;

    public sbyte BaseFrom { get; set; }
    public sbyte BaseTo { get; set; }
    public sbyte Picked { get; set; }
    public int SideTo { get; set; }
}
