namespace com.stonecrow.vyr.entities.bt;

public abstract partial class ParentNode : BaseNode
{
    public List<BaseNode> Children { get; set; }

    public BaseNode Child => Children[0];

    public BaseNode getChild(int pos) => Children[pos];

    public virtual void addChild(BaseNode child) => Children.Add(child);
}
