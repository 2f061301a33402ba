namespace com.stonecrow.vyr.entities.tms;

public abstract partial class TMSBlock : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }
}
