namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandConstructionSchedule : GAICommand
{
    public override int EntityType => 1112;

    public sbyte AutoPlace { get; set; }
    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte State { get; set; }
    public sbyte Tick { get; set; }
}
