namespace com.stonecrow.vyr.entities.tms;

public abstract partial class TMSMethodArgument : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }
}
