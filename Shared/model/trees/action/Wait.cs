using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class Wait : ActionNode
{
    public override int EntityType => 1541;

    public int StartTick { get; set; }
    public SharedInt WaitTick { get; set; }
}
