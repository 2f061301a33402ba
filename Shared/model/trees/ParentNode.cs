namespace com.stonecrow.vyr.entities.bt;

public abstract partial class ParentNode : BaseNode
{
    public List<BaseNode> Children { get; set; }
}
