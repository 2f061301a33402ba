namespace com.stonecrow.vyr.entities.uw;

public abstract partial class UWAction : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }
}
