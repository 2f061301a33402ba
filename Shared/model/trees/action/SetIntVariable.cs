using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class SetIntVariable : ActionNode
{
    public override int EntityType => 1544;

    public SharedInt A { get; set; }
    public SharedInt B { get; set; }
}
