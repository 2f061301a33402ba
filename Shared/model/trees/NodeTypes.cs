namespace com.stonecrow.vyr.entities.bt;

public static class NodeTypes
{
    public const int TYPE_COMPOSITE = 0;
    public const int TYPE_DECORATOR = 1;
    public const int TYPE_CONDITION = 2;
    public const int TYPE_ACTION = 3;
}
