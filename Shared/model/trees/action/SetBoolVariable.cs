using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class SetBoolVariable : ActionNode
{
    public override int EntityType => 1545;

    public SharedBool A { get; set; }
    public SharedBool B { get; set; }
}
