namespace com.stonecrow.vyr.entities.bt;

public abstract partial class ActionNode : BaseNode
{
    public override int NodeType => NodeTypes.TYPE_ACTION;
}
