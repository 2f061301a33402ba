/*
 * The common base of the arguments passed in a TMSButtonAction.
 */
namespace com.stonecrow.vyr.entities.tms;

public abstract partial class TMSMethodArgument : PlainRecord, StoneCrowSynthetic
{
    public abstract int EntityType { get; }
}
