using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class VariableOperation : ActionNode
{
    public override int EntityType => 1547;

    public SharedInt A { get; set; }
    public SharedInt B { get; set; }
    public int Op { get; set; }
}
