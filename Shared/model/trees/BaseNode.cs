namespace com.stonecrow.vyr.entities.bt;

public abstract partial class BaseNode : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }

    public int ExecuteTick { get; set; }
    public int Id { get; set; }
    public int Status { get; set; }
}
