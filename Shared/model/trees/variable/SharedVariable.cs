/*
 * Base of the typed values that nodes share: each subclass adds its own Value.
 */
namespace com.stonecrow.vyr.entities.bt.variable;

public abstract partial class SharedVariable : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }

    public bool Dynamic { get; set; }
    public bool Shared { get; set; }
    public string Name { get; set; }
}
