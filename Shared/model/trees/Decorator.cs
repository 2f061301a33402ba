namespace com.stonecrow.vyr.entities.bt;

public abstract partial class Decorator : ParentNode
{
}
