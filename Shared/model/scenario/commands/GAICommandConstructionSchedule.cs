namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandConstructionSchedule : GAICommand
{
    public const sbyte STATE_NONE = 0;
    public const sbyte STATE_TOTAL = 1;
    public const sbyte STATE_HQ = 2;

    public override int EntityType => 1112;

    public sbyte AutoPlace { get; set; }
    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte State { get; set; }
    public sbyte Tick { get; set; }

    public override sbyte checkBase() => Base;
}
