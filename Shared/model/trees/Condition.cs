namespace com.stonecrow.vyr.entities.bt;

public abstract partial class Condition : BaseNode
{
    public override int NodeType => NodeTypes.TYPE_CONDITION;

    protected static int answer(bool holds) => holds ? NodeRunningStatus.SUCCESS : NodeRunningStatus.FAILURE;
}
