namespace com.stonecrow.vyr.entities.bt;

public abstract partial class Composite : ParentNode
{
    public override int NodeType => NodeTypes.TYPE_COMPOSITE;
}
