namespace com.stonecrow.vyr.entities.bt;

public abstract partial class Decorator : ParentNode
{
    public override int NodeType => NodeTypes.TYPE_DECORATOR;

    /// <summary>A decorator has one child; a second one is dropped.</summary>
    public override void addChild(BaseNode child)
    {
        if (Children.Count == 0)
        {
            base.addChild(child);
        }
    }
}
