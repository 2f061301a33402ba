/*
 * The common base of the parts that a TMSWindow stacks.
 */
namespace com.stonecrow.vyr.entities.tms;

public abstract partial class TMSBlock : PlainRecord, StoneCrowSynthetic
{
    public abstract int EntityType { get; }
}
