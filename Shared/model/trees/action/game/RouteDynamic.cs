using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class RouteDynamic : GAIActionNode
{
    public override int EntityType => 1567;

    public sbyte Base { get; set; }
    public sbyte Corners { get; set; }
    public SharedInt Delay { get; set; }
    public SharedInt Gather { get; set; }
    public sbyte Ignore { get; set; }
    public sbyte Speed { get; set; }
    public sbyte Trooped { get; set; }
    public sbyte Type { get; set; }
    public SharedInt X { get; set; }
    public SharedInt Y { get; set; }
}
