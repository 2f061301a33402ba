/*
 * Stores the number of a condition, leaves the check to subclasses and allows it on load and in
 * battle unless overridden.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.functions;

/// <summary>A condition with one number.</summary>
public abstract class SingleIntegerFunction : Function
{
    public abstract string Type { get; }

    public int Value { get; set; }

    public abstract bool function(Account account);

    public virtual bool availableOnLoad() => true;

    public virtual bool availableOnBattle() => true;
}
