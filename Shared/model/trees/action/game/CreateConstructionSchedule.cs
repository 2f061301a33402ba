namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateConstructionSchedule : GAIActionNode
{
    public override int EntityType => 1556;

    public sbyte AutoPlace { get; set; }
    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte State { get; set; }
    public sbyte Tick { get; set; }
}
