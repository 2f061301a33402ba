using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class RandomInt : ActionNode
{
    public override int EntityType => 1550;

    public SharedInt From { get; set; }
    public SharedInt Len { get; set; }
    public SharedInt SaveTo { get; set; }
}
