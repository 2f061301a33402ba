using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public abstract partial class GAIIndexNode : ActionNode
{
    public SharedInt ConfigId { get; set; }
    public SharedInt Idx { get; set; }
}
