namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class PassUnits : GAIActionNode
{
    public override int EntityType => 1569;

    public sbyte BaseFrom { get; set; }
    public sbyte BaseTo { get; set; }
    public sbyte Picked { get; set; }
    public int SideTo { get; set; }
}
